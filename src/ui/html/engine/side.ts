import { weighLetters, type WritingDirection } from '../../text/writingDirection';
import { isCode, splitAtCodes } from './codeWords';
import type { HtmlChild } from './document';

/** Where a whole text stands: on the side from which most of its letters run, else where the page begins. */
export const getTextSide = (children: HtmlChild[], page: WritingDirection = 'ltr'): WritingDirection => {
  // Persian news quote English at length, mostly in blocks of their own
  const rtlWeight = page === 'rtl' ? 2 : 1;
  const weighText = (text: string) =>
    splitAtCodes(text).reduce((sum, word) => (isCode(word) ? sum : sum + weighLetters(word, rtlWeight)), 0);
  const weighChild = (child: HtmlChild) => {
    if (typeof child === 'string') return weighText(child);
    return child.tag === 'blockquote' ? 0 : weigh(child.children);
  };
  const weigh = (all: HtmlChild[]): number => all.reduce((sum, child) => sum + weighChild(child), 0);

  const weight = weigh(children);
  if (weight === 0) return page;
  return weight > 0 ? 'rtl' : 'ltr';
};
