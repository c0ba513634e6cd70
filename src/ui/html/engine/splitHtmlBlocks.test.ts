import type { HtmlChild, HtmlNode } from './document';
import { parseHtml } from './parser';
import { splitHtmlBlocks } from './splitHtmlBlocks';

const split = (html: string) => splitHtmlBlocks(parseHtml(html)).map(({ children }) => children);
const list = (tag: string, count: number, attrs = '') =>
  `<${tag}${attrs}>${Array.from({ length: count }, (_, index) => `<li${index === 4 ? ' value="100"' : ''}>x</li> `).join('')}</${tag}>`;

test('containers go, unless they say how their text runs', () => {
  expect(split('text<p>1</p> <span>2</span><div><p>3</p><p>4</p></div>')).toHaveLength(5);
  const [first, second] = split('<div dir="rtl"><p>1</p><p>2</p></div>');
  expect(first).toMatchObject([{ tag: 'div', attrs: { dir: 'rtl' }, children: [{ tag: 'p' }] }]);
  expect(second).toMatchObject([{ tag: 'div', attrs: { dir: 'rtl' }, children: [{ tag: 'p' }] }]);
});

test('long lists are cut into pieces that go on counting', () => {
  const pieces = split(list('ol', 45, ' start="3"')).map(([piece]) => piece as HtmlNode);
  expect(pieces.map(({ attrs, children, listFragment }) => [attrs.start, children.length, listFragment])).toEqual([
    ['3', 20, { first: true, last: false }],
    ['116', 20, { first: false, last: false }],
    ['136', 5, { first: false, last: true }],
  ]);
  const countingDown = split(list('ol', 45, ' reversed')).map(([piece]) => piece as HtmlNode);
  expect(countingDown.map(({ attrs }) => attrs.start)).toEqual(['45', '84', '64']);
  expect(split(list('ul', 20))).toHaveLength(1);
  expect(split(list('ul', 21).replace('</ul>', 'loose</ul>'))).toHaveLength(1);
  expect(split(list('ol', 21, ' start="9007199254740993"'))).toHaveLength(1);
});

test('a long text with line breaks is cut at one', () => {
  const parts = split('a<br>'.repeat(100));
  expect(parts.length).toBeGreaterThan(4);
  expect(parts.flat().filter((child) => child === 'a')).toHaveLength(100);
});

test('empty lines stay where a long text is cut, inside an element too', () => {
  const text = 'a<br> <br>'.repeat(40);
  const countBreaks = (children: HtmlChild[]): number =>
    children.reduce((sum, child) => {
      if (typeof child === 'string') return sum;
      return sum + (child.tag === 'br' ? 1 : countBreaks(child.children));
    }, 0);
  for (const html of [text, `<span>${text}</span>`, `<b><font color="#000">${text}</font></b>`]) {
    const parts = split(html);
    expect(parts.length).toBeGreaterThan(4);
    // the end of a part is the break it was cut at
    expect(parts.reduce((sum, part) => sum + countBreaks(part), 0) + parts.length - 1).toBe(80);
  }
});

test('an element around a whole article stays around each of its parts', () => {
  expect(split('<b>one <i>two</i><p>three</p>four</b> five')).toMatchObject([
    [{ tag: 'b', children: ['one ', { tag: 'i', children: ['two'] }] }],
    [{ tag: 'b', children: [{ tag: 'p', children: ['three'] }] }],
    [{ tag: 'b', children: ['four'] }, ' five'],
  ]);
});

test('a cut document ends with a block that says so', () => {
  const document = parseHtml('<p>x</p>'.repeat(6000));
  const blocks = splitHtmlBlocks(document);
  expect(blocks.at(-1)).toEqual({ children: [], truncated: true, nodeCount: 0 });
  expect(splitHtmlBlocks(document)).toBe(blocks);
});
