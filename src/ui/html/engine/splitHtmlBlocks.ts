import { CONTAINER_TAGS, type HtmlChild, type HtmlDocument, type HtmlNode, isBlank, readWhole } from './document';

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

  const pieces: HtmlNode[] = [];
  let next = readWhole(node.attrs.start) ?? 1;
  for (let begin = 0; begin < items.length; begin += PIECE) {
    const children = items.slice(begin, begin + PIECE);
    const attrs = isNumbered ? { ...node.attrs, start: String(next) } : node.attrs;
    pieces.push({
      ...node,
      attrs,
      children,
      listFragment: { first: begin === 0, last: begin + PIECE >= items.length },
    });
    for (const item of children) {
      next = readWhole(item.attrs.value) ?? next;
      if (isNumbered && !Number.isSafeInteger(next)) return [node];
      next++;
    }
  }
  return pieces;
};

const keepsStyle = ({ attrs }: HtmlNode) => Boolean(attrs.dir || attrs.textAlign || attrs.bold || attrs.italic);

const split = (document: HtmlDocument) => {
  const blocks: HtmlDocument[] = [];

  const add = (content: HtmlChild[], ancestors: HtmlNode[]) => {
    const children = ancestors.reduceRight((inner, { tag, attrs }) => [{ tag, attrs, children: inner }], content);
    blocks.push({ children, truncated: false, nodeCount: 0 });
  };

  const walk = (children: HtmlChild[], ancestors: HtmlNode[]) => {
    let run: HtmlChild[] = [];
    const closeRun = () => {
      if (!run.every(isBlank)) add(run, ancestors);
      run = [];
    };
    for (const child of children) {
      if (typeof child === 'object' && CONTAINER_TAGS.has(child.tag)) {
        closeRun();
        walk(child.children, keepsStyle(child) ? [...ancestors, child] : ancestors);
      } else if (typeof child === 'object' && BLOCK_TAGS.has(child.tag)) {
        closeRun();
        for (const piece of splitList(child)) add([piece], ancestors);
      } else if (run.length >= LONG_RUN && typeof child === 'object' && child.tag === 'br') {
        closeRun();
      } else {
        run.push(child);
      }
    }
    closeRun();
  };

  walk(document.children, []);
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
