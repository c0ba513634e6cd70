import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { StatusProvider, useStatusBar, useStatusBarLook } from '@/core/screen/statusBar';
import { ThemeProvider, useTheme } from '@/core/theme/theme';

import { ImageViewer } from './ImageViewer';

jest.mock('expo-image', () => ({ Image: 'Picture' }));

const surface = { backgroundColor: '', barStyle: '' } as const;
const story = { backgroundColor: '#10171F', barStyle: 'light-content' } as const;

test('the clock is light over a picture, and afterwards as the page in front has it in the theme of then', async () => {
  let app!: ReturnType<typeof useStatusBar> & ReturnType<typeof useStatusBarLook> & ReturnType<typeof useTheme>;
  const App = ({ uri }: { uri?: string }) => {
    app = { ...useStatusBar(), ...useStatusBarLook(), ...useTheme() };
    return <ImageViewer uri={uri} onClose={() => {}} />;
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider>
      <LanguageProvider>
        <StatusProvider>{children}</StatusProvider>
      </LanguageProvider>
    </ThemeProvider>
  );
  const { rerender } = await render(<App />, { wrapper });
  await act(async () => app.setStatusBar(surface));
  expect([app.theme, app.barStyle]).toEqual(['light', 'dark-content']);

  await rerender(<App uri="https://a.example/1.png" />);
  expect(app.barStyle).toBe('light-content');
  await act(async () => app.toggleTheme('dark'));
  await rerender(<App />);
  expect([app.theme, app.barStyle]).toEqual(['dark', 'light-content']);
  await act(async () => app.toggleTheme('light'));
  expect(app.barStyle).toBe('dark-content');

  await rerender(<App uri="https://a.example/1.png" />);
  await act(async () => app.setStatusBar(story));
  await rerender(<App />);
  expect(app.statusBar).toEqual(story);
});
