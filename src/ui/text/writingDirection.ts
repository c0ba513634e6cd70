const rtlLetter = /[\u05D0-\u05EA\u0620-\u064A\u066E-\u06D3\u06FA-\u07EA\uFB1D-\uFDFB\uFE70-\uFEFC]/;
const ltrLetter = /[A-Za-z\u00C0-\u02B8\u0370-\u03FF\u0400-\u0481\u048A-\u0587\u3041-\uD7FF]/;

type Direction = 'rtl' | 'ltr';

const RTL_MARK = '\u200F';
const LTR_MARK = '\u200E';

const findFirst = (text: string): Direction | undefined => {
  const [ltr, rtl] = [text.search(ltrLetter), text.search(rtlLetter)];
  if (ltr < 0 && rtl < 0) return undefined;
  return rtl >= 0 && (ltr < 0 || rtl < ltr) ? 'rtl' : 'ltr';
};

const count = (text: string, letter: RegExp) => text.match(new RegExp(letter, 'g'))?.length ?? 0;

/**
 * Which way a paragraph runs. A Persian sentence may be full of Latin names, so on a right-to-left page only a text
 * without any right-to-left letter runs from the left.
 */
export const getWritingDirection = (text: string, page: Direction): Direction => {
  if (!rtlLetter.test(text)) return ltrLetter.test(text) ? 'ltr' : page;
  return page === 'rtl' || count(text, rtlLetter) > count(text, ltrLetter) ? 'rtl' : 'ltr';
};

/** The mark to put before a text whose first letter misleads: Android goes by that letter alone. */
export const getDirectionMark = (text: string, direction: Direction) => {
  if ((findFirst(text) ?? 'ltr') === direction) return '';
  return direction === 'rtl' ? RTL_MARK : LTR_MARK;
};
