/** The attributes of an element that are kept as they are. */
const keptAttributes = [
  'href',
  'src',
  'data-src',
  'data-lazy-src',
  'alt',
  'width',
  'height',
  'dir',
  'start',
  'reversed',
  'value',
  'colspan',
  'rowspan',
  'class',
] as const;

export const KEPT_ATTRIBUTES: ReadonlySet<string> = new Set(keptAttributes);

/** What an element's inline style says, as far as it is let through. */
type StyleAttribute =
  | 'textAlign'
  | 'bold'
  | 'italic'
  | 'strike'
  | 'hidden'
  | 'styleDisplay'
  | 'styleColumn'
  | 'styleScript'
  | 'styleColor'
  | 'styleBackgroundColor'
  | 'styleLineHeight'
  | 'styleWidth'
  | `style${'Padding' | 'Margin'}${'Top' | 'Right' | 'Bottom' | 'Left'}`
  | `styleBorder${'Width' | 'Style' | 'Color' | 'Collapse'}`;

export type HtmlAttributes = Partial<Record<(typeof keptAttributes)[number] | StyleAttribute, string>>;

export type HtmlNode = {
  tag: string;
  attrs: HtmlAttributes;
  children: HtmlChild[];
  /** On the pieces of a long list: whether this one begins or ends it. */
  listFragment?: { first: boolean; last: boolean };
};

export type HtmlChild = HtmlNode | string;

/** Shared by everything that shows the same HTML: never changed once it is parsed. */
export type HtmlDocument = {
  children: HtmlChild[];
  /** Some of the HTML was left out, because it reached a limit. */
  truncated: boolean;
  /** Elements and texts. */
  nodeCount: number;
};

export const HTML_LIMITS = {
  characters: 512_000,
  nodes: 10_000,
  depth: 64,
  cacheEntries: 32,
  cacheCharacters: 1_000_000,
  cacheNodes: 30_000,
} as const;

/** Elements that only hold blocks and draw nothing themselves. */
export const CONTAINER_TAGS: ReadonlySet<string> = new Set([
  'div',
  'article',
  'section',
  'main',
  'body',
  'html',
  'figure',
]);

/** The whole number in an attribute such as `start="5"`. */
export const readWhole = (value?: string) => {
  const number = Number.parseInt(value ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
};

/** The numbers of an ordered list's items. */
export const numberItems = ({ attrs }: HtmlNode, items: HtmlNode[]) => {
  const step = attrs.reversed === undefined ? 1 : -1;
  let next = readWhole(attrs.start) ?? (step > 0 ? 1 : items.length);
  return items.map((item) => {
    const number = readWhole(item.attrs.value) ?? next;
    next = number + step;
    return number;
  });
};

export const isBlank = (child: HtmlChild) => typeof child === 'string' && !child.trim();

/** Between the items of a list or the rows of a table it means nothing: some sites write a break at every line's end. */
export const isGap = (child: HtmlChild) => isBlank(child) || (typeof child === 'object' && child.tag === 'br');
