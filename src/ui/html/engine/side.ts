import { weighLetters, type WritingDirection } from '../../text/writingDirection';
import { isCode, splitAtCodes } from './codeWords';
import type { HtmlChild } from './document';

/** Where a whole text stands: on the side from which most of its letters run, else where the page begins. */
export const getTextSide = (children: HtmlChild[], page: WritingDirection = 'ltr'): WritingDirection => {
  // Persian news quote English at length
  const rtlWeight = page === 'rtl' ? 4 : 1;
  const weighText = (text: string) =>
    splitAtCodes(text).reduce((sum, word) => (isCode(word) ? sum : sum + weighLetters(word, rtlWeight)), 0);
  const weigh = (all: HtmlChild[]): number =>
    all.reduce((sum, child) => sum + (typeof child === 'string' ? weighText(child) : weigh(child.children)), 0);

  const weight = weigh(children);
  if (weight === 0) return page;
  return weight > 0 ? 'rtl' : 'ltr';
};
