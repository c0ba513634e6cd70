/*
 * Pins down that unusable or non-positive counts give no text, fractions are floored and 99 is the
 * cap.
 */
import { formatUnreadCount } from './formatUnreadCount';

test.each([
  [0, ''],
  [-3, ''],
  ['abc', ''],
  [undefined, ''],
  ['7', '7'],
  [5.9, '5'],
  [99, '99'],
  [100, '99+'],
])('%s unread', (count, text) => {
  expect(formatUnreadCount(count, 'en')).toBe(text);
});

test('the digits follow the language', () => {
  expect(formatUnreadCount(120, 'fa')).toBe('۹۹+');
});
