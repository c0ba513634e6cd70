/*
 * Checks that `Empty` gives a 404 its own text and no button, while other failures, or none, keep
 * the caller's description and `tryAgain`. The last two columns are the text to find and the
 * number of buttons.
 */
import { render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { Empty } from './Empty';

test.each([
  ['what is gone', { status: 404 }, 'پیدا نشد', 0],
  ['a lost connection', { status: 0 }, 'failed', 1],
  ['a server out of order', { status: 500 }, 'failed', 1],
  ['an empty list', null, 'failed', 1],
])('%s is told from the others', async (_name, failure, text, buttons) => {
  await render(
    <LanguageProvider>
      <Empty failure={failure} description="failed" tryAgain={() => {}} />
    </LanguageProvider>,
    { wrapper: ThemeProvider },
  );
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});
