import { keepOrder } from '@/core/language/keepOrder';

const persianLetter = /[\u0621-\u064A\u067E\u0686\u0698\u06A9\u06AF\u06CC]/;
const leadingNumber = /^[+\-\u2212]?[\d\u06F0-\u06F9\u0660-\u0669.,\u066B\u066C]+/;

/** Keeps the number of "۱۲٫۵ میلیون" whole, as one left-to-right run, inside a text that runs right to left. */
export const orderTomanAmount = (text: string) =>
  persianLetter.test(text) ? { text: text.replace(leadingNumber, keepOrder), rtl: true } : { text, rtl: false };
