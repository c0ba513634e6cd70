/*
 * Takes `SectionFailure` through its three states in one mounted tree: failed, retrying and
 * recovered. Hidden elements are left out of the queries for the section, because it stays mounted
 * under the failure and would otherwise still be found.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { SectionFailure } from './SectionFailure';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

test('the failure hides the section and takes no press while it retries', async () => {
  const onRetry = jest.fn();
  // The same tree with other flags, so that `rerender` updates the section and doesn't mount a new
  // one.
  const section = (visible: boolean, retrying: boolean) => (
    <SectionFailure visible={visible} message="failed" retrying={retrying} onRetry={onRetry}>
      <Text>section</Text>
    </SectionFailure>
  );
  await render(section(true, false), { wrapper });
  expect(screen.queryByText('section', { includeHiddenElements: false })).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'دوباره تلاش کنید' }));
  expect(onRetry).toHaveBeenCalledTimes(1);

  await screen.rerender(section(true, true));
  // While retrying, the button has another label and is busy; it is disabled, so the count stays
  // at one.
  await userEvent.press(screen.getByRole('button', { name: 'در حال بارگذاری...', busy: true }));
  expect(onRetry).toHaveBeenCalledTimes(1);

  await screen.rerender(section(false, false));
  // The section can be reached again once the failure is gone.
  expect(screen.getByText('section', { includeHiddenElements: false })).toBeTruthy();
  expect(screen.queryByText('failed')).toBeNull();
});
