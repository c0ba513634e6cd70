import { writeDigits } from './digitText';
import { getNumberFormatter } from './formatters';
import { findPoint, joinDigits, readTidyAmount, tidyAmount, toPlainAmount, type TypedUnit } from './readAmount';

export type AmountRules = {
  unit?: TypedUnit;
  isSigned?: boolean;
  /** The phone's keypad has a comma for the point, and no other sign. */
  isCommaPoint?: boolean;
  /** Of the plain amount. */
  maxLength?: number;
};

/**
 * What a field holds while somebody types: a plain decimal, or an amount with their own signs, which may still turn out to
 * group it ("48," on the way to "48,500").
 */
export type TypedAmount = string;

/** What the phone may hold when somebody goes on typing. */
export type FormerAmount = {
  text: string;
  /** What the text stands for. */
  plain: string;
  typed: TypedAmount;
};

/** Whatever a field allows: longer ones are no amounts, and in the end no numbers. */
const LONGEST = 30;

const plainDecimal = /^-?\d*\.?\d*$/;
const growingGroups = /^-?[1-9]\d{0,2}([.,])(\d{3}\1)*\d{0,3}$/;
const overgrownGroups = /^-?[1-9]\d{0,2}([.,])(\d{3}\1)+\d{4,}$/;

export const getPlainAmount = (typed: TypedAmount, isCommaPoint?: boolean) =>
  plainDecimal.test(typed) ? typed : toPlainAmount(typed, findPoint(typed, isCommaPoint));

const formatters = {
  en: getNumberFormatter({ language: 'en', template: 'liveformat' }),
  fa: getNumberFormatter({ language: 'fa', template: 'liveformat' }),
};

/**
 * Groups a plain decimal, unless there is no language to do it in, or a point was just typed. The user's own signs stay,
 * written as they are read: "12," → "12.", "1.500.0" → "1,500,0".
 */
export const showAmount = (typed: TypedAmount, language?: keyof typeof formatters, isCommaPoint?: boolean) => {
  if (language && plainDecimal.test(typed) && !typed.endsWith('.')) return formatters[language].toPlainString(typed);
  const point = findPoint(typed, isCommaPoint);
  const read = typed.replace(/[.,]/g, (_, place) => (place === point ? '.' : ','));
  return language ? writeDigits(read, language) : read;
};

/** What an edit has replaced: `start` to `formerEnd` of the former text by `start` to `end` of the new one. */
const findChange = (former: string, text: string) => {
  let start = 0;
  while (start < former.length && start < text.length && former[start] === text[start]) start++;
  let end = text.length;
  let formerEnd = former.length;
  while (formerEnd > start && end > start && former[formerEnd - 1] === text[end - 1]) {
    formerEnd--;
    end--;
  }
  return { start, end, formerEnd, size: end - start + formerEnd - start };
};

/** A part of an amount without the signs that group it. */
const cutPlain = ({ text, plain }: FormerAmount, start: number, end: number) => {
  const point = plain.includes('.') ? text.length - (plain.length - plain.indexOf('.')) : -1;
  return point >= start && point < end
    ? `${joinDigits(text.slice(start, point))}.${joinDigits(text.slice(point, end))}`
    : joinDigits(text.slice(start, end));
};

/** Ends the waiting where the signs can have one meaning alone. */
const settle = (typed: string, isCommaPoint?: boolean): TypedAmount | undefined => {
  if (plainDecimal.test(typed) || growingGroups.test(typed)) return typed;
  return overgrownGroups.test(typed) ? joinDigits(typed) : readTidyAmount(typed, isCommaPoint);
};

/** The nearest of the former texts: quick fingers are ahead of what the field shows. */
const findEdit = (text: string, formers: FormerAmount[]) =>
  formers
    .map((former) => ({ former, ...findChange(former.text, text) }))
    .reduce((nearest, other) => (other.size < nearest.size ? other : nearest));

const applyEdit = (
  text: string,
  { former, start, end, formerEnd, size }: ReturnType<typeof findEdit>,
  isCommaPoint?: boolean,
) => {
  if (!size) return former.typed;
  const change = text.slice(start, end);
  const before = cutPlain(former, 0, start);
  const after = cutPlain(former, formerEnd, former.text.length);
  if (change.length > 1 && /\D/.test(change)) {
    // pasted over the whole text, which it may begin or end alike, or into it
    const amount = readTidyAmount(change.replace(/^'|'$/g, ''));
    return readTidyAmount(text) ?? (amount && before + amount + after);
  }
  const isGrouping = change === "'" || (change === ',' && former.text.slice(start, formerEnd).includes(','));
  const key = isGrouping ? '' : change;
  if (end < text.length) {
    const amount = before + key.replace(',', '.') + after;
    // a second point groups only what is still being written
    return plainDecimal.test(amount) ? amount : undefined;
  }
  const isSignTakenBack = /[.,]$/.test(former.typed) && start === former.text.length - 1;
  // what is left of a whole number is whole: "1.500.000" → "1500", not "1.500"
  if (!change && !former.plain.includes('.') && !isSignTakenBack) return before;
  const hasOwnSigns = !plainDecimal.test(former.typed) && former.typed.length === former.text.length;
  return settle((hasOwnSigns ? former.typed.slice(0, start) : before) + key, isCommaPoint);
};

type AmountEdit = {
  /** Undefined for what the field does not take. */
  typed?: TypedAmount;
  /** Of one key. Everything else was pasted. */
  isKey: boolean;
  isTooLong?: boolean;
};

/** The amount after an edit, whose text may be one key further or another one. */
export const editAmount = (text: string, formers: FormerAmount[], rules: AmountRules): AmountEdit => {
  const next = tidyAmount(text, rules.unit);
  const edit = findEdit(next, formers);
  const isKey = /^[-.,'\d]?$/.test(next.slice(edit.start, edit.end));
  const typed = applyEdit(next, edit, rules.isCommaPoint);
  if (typed === undefined || !(plainDecimal.test(typed) || growingGroups.test(typed))) return { isKey };
  if (typed.startsWith('-') && !rules.isSigned) return { isKey };
  const { length } = getPlainAmount(typed, rules.isCommaPoint);
  const isTooLong = length > (rules.maxLength ?? LONGEST) && length > edit.former.plain.length;
  return isTooLong ? { isKey, isTooLong } : { isKey, typed };
};
