import { parseDate } from '@internationalized/date';

import { checkDateTexts, readDateTexts, translateDateTexts } from './dateFields';

const today = parseDate('2024-05-01'); // 12 Ordibehesht 1403

test.each([
  ['1403/2/12', 'fa', undefined],
  ['1403/2/13', 'fa', 'date_cannot_be_future'],
  ['2024/6/15', 'fa', 'other_calendar'],
  ['1399/13/1', 'fa', undefined],
  ['2024/05/01', 'en', undefined],
  ['2024/05/02', 'en', 'date_cannot_be_future'],
  ['1403/2/12', 'en', 'other_calendar'],
] as const)('the year of %s in "%s": %s', (date, language, error) => {
  expect(checkDateTexts(readDateTexts(date), language, today).errors.year).toBe(error);
});

test('a day is the same one in another language', () => {
  expect(translateDateTexts(readDateTexts('1403/2/12'), 'fa', 'en')).toEqual(readDateTexts('2024/05/01'));
  expect(translateDateTexts({ year: '1403', month: '' }, 'fa', 'en')).toEqual({ year: '1403', month: '' });
});
