import { act, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@/core/theme/theme';

import { CustomStatusBar, StatusProvider, useStatusBar } from './statusBar';

const strip = () => screen.toJSON();

test('the strip starts in the splash colours and follows the screens', async () => {
  let bar!: ReturnType<typeof useStatusBar>;
  const redraws = jest.fn();
  const Screen = () => {
    bar = useStatusBar();
    redraws();
    return null;
  };
  await render(
    <ThemeProvider>
      <StatusProvider>
        <CustomStatusBar />
        <Screen />
      </StatusProvider>
    </ThemeProvider>,
  );
  expect(strip()).toMatchObject({ props: { style: { backgroundColor: '#10171F' } } });
  expect(bar.statusBar.barStyle).toBe('light-content');

  await act(async () => bar.setStatusBar((current) => ({ ...current })));
  expect(redraws).toHaveBeenCalledTimes(1);

  await act(async () => bar.setStatusBar((current) => ({ ...current, barStyle: 'dark-content' })));
  expect(bar.statusBar).toEqual({ backgroundColor: '#10171F', barStyle: 'dark-content' });

  await act(async () => bar.setStatusBar({ backgroundColor: '', barStyle: '' }));
  expect(strip()).toMatchObject({ props: { style: { backgroundColor: '#FFFFFF' } } });
});
