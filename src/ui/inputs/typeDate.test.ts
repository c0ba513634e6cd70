import { typeDate } from './typeDate';

test.each([
  ['year', ' 1403', { year: '1403', day: '7' }],
  ['year', '14035', { year: '1403', day: '7' }],
  ['month', '\u200f02', { month: '02', day: '7' }],
  ['day', '1403/2/5', { year: '1403', month: '2', day: '5' }],
  ['month', 'شنبه 1403/02/05 12:30', { year: '1403', month: '02', day: '05' }],
  ['year', '14030205', { year: '1403', month: '02', day: '05' }],
  ['month', '\u200e14030205 ', { year: '1403', month: '02', day: '05' }],
  ['year', '1403 – 2 – 5', { year: '1403', month: '2', day: '5' }],
  ['year', '1403 02 05', { year: '1403', month: '02', day: '05' }],
  ['year', '2024-06-15T12:30:00Z', { year: '2024', month: '06', day: '15' }],
  ['year', '15062024', { year: '15062024', day: '7' }],
  ['year', '140302', { year: '140302', day: '7' }],
  ['month', '123', { month: '12', day: '7' }],
  ['month', '1403', { month: '1403', day: '7' }],
  ['day', '15/06/2024', { day: '15/06/2024' }],
  ['year', '2024-06-15 ', { year: '2024', month: '06', day: '15' }],
] as const)('the %s takes "%s"', (name, typed, texts) => {
  expect(typeDate({ day: '7' }, name, typed, name === 'year' ? 4 : 2)).toEqual(texts);
});
