/*
 * Checks the round trip of `OnlinePage` from failure to a new load, with `WebPage` replaced by a
 * mock whose props the test can reach.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { WebPage } from '@/platform/WebPage';

import { OnlinePage } from './OnlinePage';

jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn(() => null) }));

it('offers to load a page again that could not be loaded', async () => {
  await render(
    <LanguageProvider>
      <ThemeProvider>
        <OnlinePage uri="https://site.example" />
      </ThemeProvider>
    </LanguageProvider>,
  );
  // Plays the failed load by calling the handler that the page was last drawn with.
  await act(async () => jest.mocked(WebPage).mock.lastCall![0].onFailure?.());
  // Forgets the earlier draws, so that the count below covers the retry alone.
  jest.mocked(WebPage).mockClear();
  await fireEvent.press(screen.getByRole('button'));
  expect(WebPage).toHaveBeenCalledTimes(1);
});
