import { weighLetters, type WritingDirection } from '../../text/writingDirection';
import { isCode, splitAtCodes } from './codeWords';
import type { HtmlChild } from './document';

/** Persian texts are full of Latin names and quote English at length; English ones hold a Persian word at most. */
const RTL_WEIGHT = 4;

const weighText = (text: string) =>
  splitAtCodes(text).reduce((sum, word) => (isCode(word) ? sum : sum + weighLetters(word, RTL_WEIGHT)), 0);

const weigh = (children: HtmlChild[], withQuotes: boolean): number =>
  children.reduce((sum, child) => {
    if (typeof child === 'string') return sum + weighText(child);
    return child.tag === 'blockquote' && !withQuotes ? sum : sum + weigh(child.children, withQuotes);
  }, 0);

/** Where a whole text stands: on the side from which it runs, else where the page begins. */
export const getTextSide = (children: HtmlChild[], page: WritingDirection = 'ltr'): WritingDirection => {
  const weight = weigh(children, false) || weigh(children, true);
  if (weight === 0) return page;
  return weight > 0 ? 'rtl' : 'ltr';
};
