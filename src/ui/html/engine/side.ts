import { weighLetters, type WritingDirection } from '../../text/writingDirection';
import type { HtmlChild } from './document';

const weigh = (child: HtmlChild): number =>
  typeof child === 'string' ? weighLetters(child) : child.children.reduce((sum, inner) => sum + weigh(inner), 0);

/** Where a whole text stands: on the side from which most of its letters run, else where the page begins. */
export const getTextSide = (children: HtmlChild[], page: WritingDirection = 'ltr'): WritingDirection => {
  const weight = children.reduce((sum, child) => sum + weigh(child), 0);
  if (weight === 0) return page;
  return weight > 0 ? 'rtl' : 'ltr';
};
