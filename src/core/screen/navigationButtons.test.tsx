import { renderHook } from '@testing-library/react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { ThemeProvider } from '@/core/theme/theme';
import { setNavigationButtons } from '@/platform/navigationButtons';

import { useDarkPage, useNavigationButtons } from './navigationButtons';

jest.mock('@/platform/navigationButtons', () => ({ setNavigationButtons: jest.fn() }));

const buttons = () => jest.mocked(setNavigationButtons).mock.lastCall?.[0];

it.each([
  ['light', 'dark'],
  ['dark', 'light'],
])(
  'in the %s theme Android’s buttons are %s, but light over a dark page until the lock covers it',
  async (theme, own) => {
    storage.set(StorageKeys.ASYNC_SYSTEM_THEME_ENABLE, theme);
    const useApp = ({ isLocked = false, story = false, picture = false }) => {
      useNavigationButtons(isLocked);
      useDarkPage(story);
      useDarkPage(picture);
    };
    const { rerender } = await renderHook(useApp, { wrapper: ThemeProvider, initialProps: {} });
    expect(buttons()).toBe(own);
    await rerender({ story: true, picture: true });
    await rerender({ story: true });
    expect(buttons()).toBe('light');
    await rerender({ story: true, isLocked: true });
    expect(buttons()).toBe(own);
    await rerender({});
    expect(buttons()).toBe(own);
  },
);

it('tells a window made anew, although the library keeps back what it has told before', async () => {
  const useApp = () => useNavigationButtons(false);
  const former = await renderHook(useApp, { wrapper: ThemeProvider });
  const own = buttons();
  await former.unmount();
  jest.mocked(setNavigationButtons).mockClear();
  await renderHook(useApp, { wrapper: ThemeProvider });
  const told = jest.mocked(setNavigationButtons).mock.calls.flat();
  expect([told.at(-1), new Set(told).size]).toEqual([own, 2]);
});
