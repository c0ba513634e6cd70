import type { HtmlChild } from './document';
import { isInline } from './inline';
import { headingSizes, type HtmlLook } from './look';

/** How wide the app's typefaces draw a character, in parts of the text's size: digits at most, letters on average. */
const DIGIT = 0.61;
const LETTER = 0.5;
/** No figure is longer; what is, such as the address of a wallet, may break. */
const LONGEST = 24;

/** They scroll by themselves. */
const scrollers = ['table', 'pre'];

const measureWord = (word: string) => Math.min(word.length, LONGEST) * (/\p{Nd}/u.test(word) ? DIGIT : LETTER);

/** About the width of the longest word or figure in some content, below which it would be drawn in pieces. */
export const getLongestWord = (children: HtmlChild[], look: HtmlLook, fontSize = look.root.fontSize): number => {
  let longest = 0;
  let text = '';
  const visit = (child: HtmlChild) => {
    if (typeof child === 'string') {
      text += child;
    } else if (isInline(child.tag)) {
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
