import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { StatusProvider } from '@/core/screen/statusBar';
import { ThemeProvider } from '@/core/theme/theme';
import { closeOpenLayers } from '@/ui/layout/openLayers';

import { WebDisplay } from './WebDisplay';

jest.mock('expo-image', () => ({ Image: 'Picture' }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider>
    <LanguageProvider>
      <StatusProvider>{children}</StatusProvider>
    </LanguageProvider>
  </ThemeProvider>
);

const getAddresses = () =>
  screen.container.queryAll((node) => node.type === 'Picture').map((node) => node.props.source as string);

const open = () => fireEvent.press(screen.getByRole('button', { name: 'chart' }));

test('a pressed picture opens full screen, until the reader or the lock closes it', async () => {
  await render(<WebDisplay html='<img src="https://a.example/1.png" alt="chart">' width={360} />, { wrapper });
  await open();
  expect(getAddresses()).toEqual(['https://a.example/1.png', 'https://a.example/1.png']);
  await fireEvent.press(screen.getByRole('button', { name: 'بستن' }));
  expect(getAddresses()).toHaveLength(1);

  await open();
  await act(() => closeOpenLayers());
  expect(getAddresses()).toHaveLength(1);
});
