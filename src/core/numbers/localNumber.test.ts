/*
 * Compares `formatLocalNumber` with `Intl.NumberFormat`, character by character.
 */
import { formatLocalNumber } from './localNumber';

const locales = { fa: 'fa-IR', en: 'en-US' } as const;

// 3.55 and -1.005 end in a decimal half that their binary values fall just short of, which shows
// whether rounding follows the written digits.
test.each([
  [0, 0, 0],
  [999, 0, 0],
  [1_234_567, 0, 0],
  [4.2, 2, 2],
  [4.256, 2, 0],
  [0.1, 2, 0],
  [12.999, 2, 0],
  [3.55, 1, 1],
  [4.345, 2, 2],
  [0.0745, 3, 0],
  [-1.005, 2, 0],
  [-1234.5, 2, 0],
])('%d is written as the languages do', (value, maximumFractionDigits, minimumFractionDigits) => {
  for (const language of ['fa', 'en'] as const) {
    const expected = new Intl.NumberFormat(locales[language], { maximumFractionDigits, minimumFractionDigits });
    expect(formatLocalNumber(value, language, maximumFractionDigits, minimumFractionDigits)).toBe(
      expected.format(value),
    );
  }
});
