import { toLatinDigits } from './digitText';

/** What a field counts in; an amount may bring its own unit along, no other. */
export type TypedUnit = 'usd' | 'toman' | 'percent';

const units: Record<TypedUnit, string> = {
  usd: String.raw`us\$|\$|usd|dollars?|دلار`,
  toman: 'toman|irt|تومان|تومن|ت',
  percent: '[%٪]|درصد',
};
const ownUnits = Object.fromEntries(
  Object.entries(units).map(([unit, words]) => [unit, new RegExp(`^(${words})|(${words})$`, 'gi')]),
);

/** Many write the Persian point as "/"; between Latin digits that is a fraction. */
const persianPoint = /([۰-۹٠-٩])\/(?=[۰-۹٠-٩]|$)/g;

/** Digits, "-", "." and ",", with "'" for what only ever groups. */
export const tidyAmount = (text: string, unit?: TypedUnit) => {
  const plain = toLatinDigits(
    text
      .replace(/\p{Cf}/gu, '')
      .trim()
      .replace(persianPoint, '$1.'),
  );
  return (unit ? plain.replace(ownUnits[unit]!, '').trim() : plain)
    .replaceAll('٫', '.')
    .replaceAll('،', ',')
    .replace(/^[−–]\s*/, '-')
    .replace(/[\s٬’]/g, "'");
};

const oneGroup = /^-?[1-9]\d{0,2},\d{3}$/;

/**
 * The place of the decimal point, or -1. It is the last sign, unless that groups: when it stands there twice, or is the
 * only comma and has three digits behind it. One "." never groups.
 */
export const findPoint = (amount: string, isCommaPoint = false) => {
  const last = Math.max(amount.lastIndexOf('.'), amount.lastIndexOf(','));
  const isGrouping = amount.indexOf(amount.charAt(last)) < last || (!isCommaPoint && oneGroup.test(amount));
  return isGrouping ? -1 : last;
};

export const joinDigits = (amount: string) => amount.replace(/[.,']/g, '');

export const toPlainAmount = (amount: string, point: number) =>
  point < 0 ? joinDigits(amount) : `${joinDigits(amount.slice(0, point))}.${joinDigits(amount.slice(point + 1))}`;

const wholeNumber = /^-?(\d*|[1-9]\d{0,2}([.,'])\d{3}(\2\d{3})*)$/;

/** A tidy text as a plain decimal, if it is one: "1.234,5" → "1234.5", but not "1,23,4". */
export const readTidyAmount = (amount: string, isCommaPoint = false) => {
  const point = findPoint(amount, isCommaPoint);
  const [whole, fraction] = point < 0 ? [amount, ''] : [amount.slice(0, point), amount.slice(point + 1)];
  return wholeNumber.test(whole) && /^\d*$/.test(fraction) ? toPlainAmount(amount, point) : undefined;
};

/** An amount as people write it, as a plain decimal: "۴۸٬۵۰۰ تومان" → "48500". Undefined for everything else. */
export const readAmount = (text: string, unit?: TypedUnit) => readTidyAmount(tidyAmount(text, unit));
