/*
 * Checks that a failure of the web view makes the terms page mount a new one.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { TextProvider } from '@/core/screen/textSize';
import { ThemeProvider } from '@/core/theme/theme';
import { WebPage } from '@/platform/WebPage';

import { Terms } from './Terms';

// Terms only hands the navigation object on, so an empty one will do.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn() }));

it('draws the terms anew when the phone has ended their process', async () => {
  const draw = jest.fn();
  jest.mocked(WebPage).mockImplementation(() => {
    // With no dependencies this runs once per mount, so draw counts mounts and not mere renders.
    useEffect(draw, []);
    return <></>;
  });
  await render(
    <LanguageProvider>
      <ThemeProvider>
        <TextProvider>
          <Terms />
        </TextProvider>
      </ThemeProvider>
    </LanguageProvider>,
  );
  // Calls the handler from the latest render, as the web view would.
  await act(async () => jest.mocked(WebPage).mock.lastCall![0].onFailure?.());
  // Once for the first mount, once for the one after the failure.
  expect(draw).toHaveBeenCalledTimes(2);
});
