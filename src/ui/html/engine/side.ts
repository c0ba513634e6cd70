import { weighLetters, type WritingDirection } from '../../text/writingDirection';
import { isCode, splitAtCodes } from './codeWords';
import type { HtmlChild } from './document';

const weighText = (text: string) =>
  splitAtCodes(text).reduce((sum, word) => (isCode(word) ? sum : sum + weighLetters(word)), 0);

const weigh = (child: HtmlChild): number =>
  typeof child === 'string' ? weighText(child) : child.children.reduce((sum, inner) => sum + weigh(inner), 0);

/** Where a whole text stands: on the side from which most of its letters run, else where the page begins. */
export const getTextSide = (children: HtmlChild[], page: WritingDirection = 'ltr'): WritingDirection => {
  const weight = children.reduce((sum, child) => sum + weigh(child), 0);
  if (weight === 0) return page;
  return weight > 0 ? 'rtl' : 'ltr';
};
