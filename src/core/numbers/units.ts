export type NumberLanguage = 'en' | 'fa';
export type AmountTemplate = 'number' | 'usd' | 'irt' | 'irr' | 'percent';

/** What follows a number that was divided by a thousand never, once, twice … */
type Suffixes = Record<AmountTemplate, string[]>;

const letters = ['', 'K', 'M', 'B', 'T', 'Qd', 'Qt'];
const words = ['', ' هزار', ' میلیون', ' میلیارد', ' تریلیون', ' کادریلیون', ' کنتیلیون'];

const english: Suffixes = {
  number: letters,
  usd: letters,
  irt: [' T', ...letters.slice(1)],
  irr: [' R', ...letters.slice(1)],
  percent: letters.map((letter) => `${letter}%`),
};

const persian: Suffixes = {
  number: words,
  usd: words.map((word) => `${word} دلار`),
  irt: [' ت', ' هزار ت', ' میلیون ت', ' میلیارد ت', ' همت', ' هزار همت', ' میلیون همت'],
  irr: [' ر', ...words.slice(1).map((word) => `${word} ریال`)],
  percent: ['٪', ...words.slice(1).map((word) => `${word} درصد`)],
};

const persianInFull: Suffixes = {
  ...persian,
  irt: [
    ' ت',
    ' هزار تومان',
    ' میلیون تومان',
    ' میلیارد تومان',
    ' هزار میلیارد تومان',
    ' کادریلیون تومان',
    ' کنتیلیون تومان',
  ],
};

export const getSuffix = (language: NumberLanguage, template: AmountTemplate, thousands: number) =>
  (language === 'fa' ? persian : english)[template][thousands] ?? '';

/** In Persian, with the long unit words: "هزار میلیارد تومان" in place of "همت". */
export const getFullSuffix = (template: AmountTemplate, thousands: number) => persianInFull[template][thousands] ?? '';
