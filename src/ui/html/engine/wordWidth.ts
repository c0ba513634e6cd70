import { measureText } from '../../text/textWidth';
import type { HtmlChild } from './document';
import { isInline } from './inline';
import { headingSizes, type HtmlLook } from './look';

/** Bold figures are a little wider. */
const BOLD = 1.03;
/** No figure is longer. What is, such as the address of a wallet, breaks in any case, into a few lines. */
const LONGEST = 24;
const PIECE = 12;

/** They scroll by themselves. */
const scrollers = ['table', 'pre'];

const measureWord = (word: string) => measureText(word.length > LONGEST ? word.slice(0, PIECE) : word) * BOLD;

/** About the width of the longest word or figure in some content, below which it would be drawn in pieces. */
export const getLongestWord = (children: HtmlChild[], look: HtmlLook, fontSize = look.root.fontSize): number => {
  let longest = 0;
  let text = '';
  const visit = (child: HtmlChild) => {
    if (typeof child === 'string') {
      text += child;
    } else if (isInline(child)) {
      child.children.forEach(visit);
    } else {
      text += ' ';
      const designed = headingSizes[child.tag as keyof typeof headingSizes] as number | undefined;
      if (!scrollers.includes(child.tag)) {
        longest = Math.max(
          longest,
          getLongestWord(child.children, look, designed ? look.getFontSize(designed) : fontSize),
        );
      }
    }
  };
  children.forEach(visit);
  for (const word of text.split(/[ \n]+/)) longest = Math.max(longest, measureWord(word) * fontSize);
  return longest;
};
