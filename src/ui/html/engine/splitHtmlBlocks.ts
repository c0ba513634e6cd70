import { type HtmlChild, type HtmlDocument, type HtmlNode, isBlank, numberItems } from './document';
import { isEmoji } from './image';
import { isInline } from './inline';

const BLOCK_TAGS: ReadonlySet<string> = new Set([
  'p',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'ul',
  'ol',
  'blockquote',
  'pre',
  'table',
  'hr',
  'img',
  'li',
  'figcaption',
]);

/** Items in a piece of a long list. */
const PIECE = 20;

/** Some articles are one text with line breaks: it is cut at a break as soon as it has this many parts. */
const LONG_RUN = 20;

/** Cuts a long list into pieces that draw one after another like the whole; what cannot be cut stays whole. */
const splitList = (node: HtmlNode): HtmlNode[] => {
  const isNumbered = node.tag === 'ol';
  if (!isNumbered && node.tag !== 'ul') return [node];
  const items = node.children.filter((child) => !isBlank(child)) as HtmlNode[];
  if (items.length <= PIECE || items.some((item) => item.tag !== 'li')) return [node];

  const numbers = numberItems(node, items);
  if (isNumbered && !numbers.every(Number.isSafeInteger)) return [node];
  const pieces: HtmlNode[] = [];
  for (let begin = 0; begin < items.length; begin += PIECE) {
    pieces.push({
      ...node,
      attrs: isNumbered ? { ...node.attrs, start: String(numbers[begin]) } : node.attrs,
      children: items.slice(begin, begin + PIECE),
      listFragment: { first: begin === 0, last: begin + PIECE >= items.length },
    });
  }
  return pieces;
};

const keepsStyle = ({ attrs }: HtmlNode) =>
  Boolean(attrs.dir || attrs.textAlign || attrs.bold || attrs.italic || attrs.strike || attrs.styleDisplay);

const isBreak = (child?: HtmlChild) => typeof child === 'object' && child.tag === 'br';

const split = (document: HtmlDocument) => {
  const blocks: HtmlDocument[] = [];
  let block: HtmlChild[] = [];
  /** The elements around the end of the block, from outside to inside, each with its copy in this block. */
  let open: { node: HtmlNode; copy: HtmlNode }[] = [];
  let length = 0;
  let last: HtmlChild | undefined;

  const close = () => {
    if (last) blocks.push({ children: block, truncated: false, nodeCount: 0 });
    [block, open, length, last] = [[], [], 0, undefined];
  };

  const add = (child: HtmlChild, ancestors: HtmlNode[]) => {
    const shared = ancestors.findIndex((node, depth) => open[depth]?.node !== node);
    open = open.slice(0, shared < 0 ? ancestors.length : shared);
    for (const node of ancestors.slice(open.length)) {
      const copy: HtmlNode = { tag: node.tag, attrs: node.attrs, children: [] };
      (open.at(-1)?.copy.children ?? block).push(copy);
      open.push({ node, copy });
    }
    (open.at(-1)?.copy.children ?? block).push(child);
    length++;
    if (!isBlank(child)) last = child;
  };

  const walk = (children: HtmlChild[], ancestors: HtmlNode[]) => {
    for (const child of children) {
      if (typeof child === 'string' || (child.tag === 'img' && isEmoji(child))) {
        add(child, ancestors);
      } else if (isBreak(child)) {
        // the block's own end stands for the break; one that follows another draws an empty line
        if (length >= LONG_RUN && !isBreak(last)) close();
        else add(child, ancestors);
      } else if (BLOCK_TAGS.has(child.tag)) {
        close();
        for (const piece of splitList(child)) {
          add(piece, ancestors);
          close();
        }
      } else if (isInline(child)) {
        walk(child.children, [...ancestors, child]);
      } else {
        close();
        walk(child.children, keepsStyle(child) ? [...ancestors, child] : ancestors);
        close();
      }
    }
  };

  walk(document.children, []);
  close();
  if (document.truncated) blocks.push({ children: [], truncated: true, nodeCount: 0 });
  return blocks;
};

const known = new WeakMap<HtmlDocument, HtmlDocument[]>();

/** The parts of a document that a list draws one by one, the same for the same document. */
export const splitHtmlBlocks = (document: HtmlDocument) => {
  const blocks = known.get(document) ?? split(document);
  known.set(document, blocks);
  return blocks;
};
