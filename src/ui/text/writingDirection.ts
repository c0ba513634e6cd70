const rtlLetter = /[\u05D0-\u05EA\u0620-\u064A\u066E-\u06D3\u06FA-\u07EA\uFB1D-\uFDFB\uFE70-\uFEFC]/;
const ltrLetter = /[A-Za-z\u00C0-\u02B8\u0370-\u03FF\u0400-\u0481\u048A-\u0587\u3041-\uD7FF]/;
const [rtlLetters, ltrLetters] = [new RegExp(rtlLetter, 'g'), new RegExp(ltrLetter, 'g')];

export type WritingDirection = 'rtl' | 'ltr';

const RTL_MARK = '\u200F';
const LTR_MARK = '\u200E';

const findFirst = (text: string): WritingDirection | undefined => {
  const [ltr, rtl] = [text.search(ltrLetter), text.search(rtlLetter)];
  if (ltr < 0 && rtl < 0) return undefined;
  return rtl >= 0 && (ltr < 0 || rtl < ltr) ? 'rtl' : 'ltr';
};

export const hasLetters = (text: string) => rtlLetter.test(text) || ltrLetter.test(text);

/** Whether the text runs from the left on every page. */
export const isLatin = (text: string) => ltrLetter.test(text) && !rtlLetter.test(text);

/** By how many letters the text runs rather from the right; below 0, from the left. */
export const weighLetters = (text: string, rtlWeight = 1) =>
  rtlWeight * (text.match(rtlLetters)?.length ?? 0) - (text.match(ltrLetters)?.length ?? 0);

/**
 * Which way a paragraph runs. A Persian sentence may be full of Latin names, so on a right-to-left page only a text
 * without any right-to-left letter runs from the left.
 */
export const getWritingDirection = (text: string, page: WritingDirection): WritingDirection => {
  if (isLatin(text)) return 'ltr';
  if (!rtlLetter.test(text)) return page;
  return page === 'rtl' || weighLetters(text) > 0 ? 'rtl' : 'ltr';
};

/** The mark to put before a text whose first letter misleads: Android goes by that letter alone. */
export const getDirectionMark = (text: string, direction: WritingDirection) => {
  if ((findFirst(text) ?? 'ltr') === direction) return '';
  return direction === 'rtl' ? RTL_MARK : LTR_MARK;
};
