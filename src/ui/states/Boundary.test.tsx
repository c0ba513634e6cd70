/*
 * Breaks content inside the real boundaries and checks what the user is left with. The cases
 * differ in what is thrown: a render error makes `Boundary` drop the stored snapshots, while code
 * that failed to load leaves them alone. Both section tests end by pressing the retry button,
 * which draws the content anew.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { ThemeProvider } from '@/core/theme/theme';
import { readCachedJson, writeCachedJson } from '@/data/cache/snapshots';
import { errorReporter } from '@/platform/errorReporter';
import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import { Text } from '@/ui/text/Text';

import { PageBoundary } from './PageBoundary';
import { SectionBoundary } from './SectionBoundary';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

const report = jest.spyOn(errorReporter, 'captureException').mockImplementation(() => {});
// React logs errors that a boundary catches, which would fill the test output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

const NAME = 'stored_name';
/**
 * Reads the record while drawing, so a retry sees what is stored by then.
 */
const Name = () => <Text>{readCachedJson(NAME) as string}</Text>;

test('a section that a stored record breaks leaves the others, and is back after a press', async () => {
  // An object is no valid child in React, so drawing `Name` throws.
  writeCachedJson(NAME, { of: 'a wrong kind' });
  await render(
    <>
      <SectionBoundary>
        <Name />
      </SectionBoundary>
      <Text>another section</Text>
    </>,
    { wrapper },
  );
  expect(screen.getByText('another section')).toBeTruthy();
  expect(report).toHaveBeenCalledTimes(1);
  // Dropped by the boundary, as otherwise the retry would meet the same record again.
  expect(storage.get(NAME)).toBeUndefined();

  writeCachedJson(NAME, 'a name');
  await fireEvent.press(screen.getByText('دوباره تلاش کنید'));
  expect(screen.getByText('a name')).toBeTruthy();
});

test('a part whose code did not arrive costs nothing that is stored, and is loaded after a press', async () => {
  writeCachedJson(NAME, 'a name');
  const load = jest.fn<Promise<{ Name: typeof Name }>, []>(async () => ({ Name }));
  // Fails the first load alone; the next call falls back to the function above and delivers
  // `Name`.
  load.mockRejectedValueOnce(new Error('no network'));
  const Part = loadWhenOpened(load, 'Name');
  await render(
    <SectionBoundary>
      <Part />
    </SectionBoundary>,
    { wrapper },
  );
  await fireEvent.press(await screen.findByText('دوباره تلاش کنید'));
  // The text comes from the record written at the start, which proves that the failed load did not
  // clear it.
  expect(await screen.findByText('a name')).toBeTruthy();
});

const Broken = () => {
  throw new Error('broken');
};

test('a page that cannot be drawn offers the way back', async () => {
  const onBack = jest.fn();
  await render(
    <PageBoundary name="Broken" onBack={onBack}>
      <Broken />
    </PageBoundary>,
    { wrapper },
  );
  // Found by name because the failed page has a retry button as well.
  await fireEvent.press(screen.getByRole('button', { name: 'بازگشت' }));
  expect(onBack).toHaveBeenCalledTimes(1);
});
