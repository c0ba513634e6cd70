import { groupDigits, toLatinDigits, toPersianDigits } from './digitText';

const groupingCharacters = /[,،٬\s]/g;

const toLatin = (text: string) => toLatinDigits(text).replaceAll('٫', '.');

/** Where the new text differs from the former one. */
const findChange = (former: string, text: string) => {
  let start = 0;
  while (start < former.length && start < text.length && former[start] === text[start]) start++;
  let formerEnd = former.length;
  let end = text.length;
  while (formerEnd > start && end > start && former[formerEnd - 1] === text[end - 1]) {
    formerEnd--;
    end--;
  }
  return { start, end };
};

const groupedNumber = /^[1-9]\d{0,2}([,،]\d{3})+$/;

/** A single comma just typed is the point; a grouped number was pasted with its commas. */
const readTypedComma = (text: string, previous: string) => {
  const { start, end } = findChange(toLatin(previous), text);
  const change = text.slice(start, end);
  if (change.length > 1 && groupedNumber.test(text)) return text;
  const commas = change.match(/[,،]/g) ?? [];
  return commas.length === 1 ? text.slice(0, start) + change.replace(/[,،]/, '.') + text.slice(end) : text;
};

/**
 * The typed text as a plain decimal: "۱۲٫۵" and "12,5" → "12.5".
 * `previous`, what the field showed before, tells a typed comma from the grouping commas of the display.
 */
export const normalizeDecimalInput = (text: string, previous = '') => {
  const latin = toLatin(text);
  const withPoint = latin.includes('.') ? latin : readTypedComma(latin, previous);
  return withPoint.replace(groupingCharacters, '');
};

/** Null is a keystroke to refuse. */
export const parseDecimalInput = (text: string, previous = '') => {
  const decimal = normalizeDecimalInput(text, previous).replaceAll('$', '');
  return /^\d*\.?\d*$/.test(decimal) ? decimal : null;
};

/** Groups a plain decimal for display; the fraction stays as typed. */
export const formatDecimalInput = (text: string, style: 'persian' | 'latin') => {
  if (!text) return '';
  const [whole = ''] = text.split('.');
  const formatted = groupDigits(whole.replace(/^0+(?=\d)/, '') || '0') + text.slice(whole.length);
  return style === 'persian' ? toPersianDigits(formatted) : formatted;
};
