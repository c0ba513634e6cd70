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

type AffixOptions = {
  language: NumberLanguage;
  outputFormat: 'plain' | 'html' | 'markdown';
  prefix: string;
  postfix: string;
  prefixMarker: string;
  postfixMarker: string;
};

const mark = (text: string, marker: string, { outputFormat }: AffixOptions) => {
  if (outputFormat === 'plain' || !text) return text;
  return outputFormat === 'html' ? `<${marker}>${text}</${marker}>` : marker + text + marker;
};

/** What stands around a number; the postfixes by how often it was divided by a thousand. */
export const getAffixes = (template: AmountTemplate, options: AffixOptions) => {
  const { language, prefix, postfix, prefixMarker, postfixMarker } = options;
  const currency = template === 'usd' && language === 'en' ? '$' : '';
  const finish = (suffix: string) => mark(suffix + postfix, postfixMarker, options);
  return {
    prefix: mark(prefix + currency, prefixMarker, options),
    postfixes: (language === 'fa' ? persian : english)[template].map(finish),
    /** in Persian, with the long unit words: "هزار میلیارد تومان" in place of "همت" */
    fullPostfixes: persianInFull[template].map(finish),
  };
};
