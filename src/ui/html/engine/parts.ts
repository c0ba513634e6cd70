import { type HtmlAttributes, type HtmlChild, isBlank } from './document';
import { isInline } from './inline';

/** How the parts of a flex or grid element stand: below each other, side by side, or so within a line of text. */
export type PartLayout = 'column' | 'row' | 'inline';

export const readPartLayout = ({ styleDisplay, styleColumn }: HtmlAttributes): PartLayout | undefined => {
  if (styleDisplay === 'inline-flex' || styleDisplay === 'inline-grid') return 'inline';
  if (styleDisplay === 'flex' && !styleColumn) return 'row';
  return styleDisplay === 'flex' || styleDisplay === 'grid' ? 'column' : undefined;
};

/** Blocks and pictures keep the words beside them apart. */
const readText = (child: HtmlChild): string => {
  if (typeof child === 'string') return child;
  return isInline(child) ? child.children.map(readText).join('') : ' ';
};

// signs that keep what touches them apart
const opening = /([\s\u200C:/|([«"“‘]|(^|\s)[$€]|\p{L}-)$/u;
const closing = /^([%٪]?([\s\u200C:/|)\]»"”.,;!?…،؛؟'’]|$)|-\p{L})/u;

const touch = (text: string, former = ' ') => !opening.test(former) && !closing.test(text);

/** The parts of "Gold <b>rose</b> today." are one text, those of a name and its price are not. */
export const joinText = (parts: HtmlChild[], layout: PartLayout) => {
  if (layout === 'column') return;
  const joined = parts.map((part) =>
    typeof part === 'string' ? part : { ...part, attrs: { ...part.attrs, styleDisplay: undefined } },
  );
  const texts = joined.map(readText).filter(Boolean);
  const hasText = parts.some((part) => typeof part === 'string' && !isBlank(part));
  const isText = hasText || layout === 'inline' || texts.filter((text) => !isBlank(text)).length < 2;
  const isWhole = (hasText && layout === 'inline') || !texts.some((text, index) => touch(text, texts[index - 1]));
  if (isText && isWhole) parts.splice(0, parts.length, ...joined);
};
