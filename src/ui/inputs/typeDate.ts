import { dropMarks } from '@/core/language/keepOrder';

type DateTexts = { year?: string; month?: string; day?: string };

/** A weekday may stand before it and the time behind. */
const wholeDate = /^\D*(\d{4})[\s/.\p{Pd}]+(\d{1,2})[\s/.\p{Pd}]+(\d{1,2})(?!\d)/u;
const digitsAlone = /^(\d{4})(0\d|1[0-2])(\d\d)$/;

/**
 * The three date fields after an edit of one. A date that is pasted whole fills them all; other texts are not cut to one.
 * Only a digit too many is left out.
 */
export const typeDate = (texts: DateTexts, name: keyof DateTexts, typed: string, length: number): DateTexts => {
  const text = dropMarks(typed).trim();
  const [, year, month, day] = wholeDate.exec(text) ?? digitsAlone.exec(text) ?? [];
  if (year) return { year, month, day };
  return { ...texts, [name]: /^\d+$/.test(text) && text.length === length + 1 ? text.slice(0, length) : text };
};
