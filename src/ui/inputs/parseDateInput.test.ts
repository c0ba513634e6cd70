import { parseDateInput } from './parseDateInput';

test.each([
  ['1403/12/30', 'fa', '2025-03-20'],
  ['1402/12/30', 'fa', undefined],
  ['1403/7/31', 'fa', undefined],
  ['1403/1/1', 'fa', '2024-03-20'],
  ['2024/3/5', 'en', '2024-03-05'],
  ['2024/2/29', 'en', '2024-02-29'],
  ['2023/2/29', 'en', undefined],
  ['2023/13/1', 'en', undefined],
  ['0000/1/1', 'en', undefined],
  ['24/3/5', 'en', undefined],
  ['2024/3/5 ', 'en', undefined],
  ['۱۴۰۳/۱/۱', 'fa', undefined],
] as const)('%s in "%s" is %s', (text, language, date) => {
  expect(parseDateInput(text, language)?.toString()).toBe(date);
});
