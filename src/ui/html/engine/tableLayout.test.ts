import type { HtmlNode } from './document';
import { createHtmlLook } from './look';
import { parseHtml } from './parser';
import { layOutTable } from './tableLayout';
import { getLongestWord } from './wordWidth';

const look = createHtmlLook({});

const layOut = (html: string, available = 300, rtl = false) => {
  const table = parseHtml(html).children[0] as HtmlNode;
  const { rows, width, getWidth } = layOutTable(table, available, ({ children }) => getLongestWord(children, look), {
    rtl,
  });
  return { width, rows: rows.map(({ cells }) => cells.map((cell) => [cell.node?.children[0], getWidth(cell)])) };
};

test('columns are wide enough to read, and share a wider page', () => {
  const table = '<table><tr><td>a<td>b</tr><tbody><tr><td>c<td>d<td>e</table>';
  expect(layOut(table)).toEqual({
    width: 360,
    rows: [
      [
        ['a', 120],
        ['b', 120],
      ],
      [
        ['c', 120],
        ['d', 120],
        ['e', 120],
      ],
    ],
  });
  expect(layOut(table, 600).width).toBe(600);
});

test('a cell that reaches down keeps its column free', () => {
  expect(layOut('<table><tr><th rowspan="2">a<th>b<tr><td>c<tr><td colspan="2">d</table>').rows).toEqual([
    [
      ['a', 150],
      ['b', 150],
    ],
    [
      [undefined, 150],
      ['c', 150],
    ],
    [['d', 300]],
  ]);
});

test('a width given once holds for the whole column, within reason', () => {
  expect(layOut('<table><tr><td width="30%">a<td>b<tr><td>c<td>d</table>').rows).toEqual([
    [
      ['a', 90],
      ['b', 210],
    ],
    [
      ['c', 90],
      ['d', 210],
    ],
  ]);
  expect(layOut('<table width="800"><tr><td width="1">a<td>b</table>').rows).toEqual([
    [
      ['a', 48],
      ['b', 252],
    ],
  ]);
});

test.each([
  ['as wide as the page', ' width="100%"'],
  ['narrower than its figures', ' style="width:100px"'],
  ['of any width', ''],
])('no figure breaks in a table %s', (_what, attrs) => {
  const row = '<td>۱</td><td>7,234,<b>500</b>,000</td><td>x</td><td>y</td><td>12.5%</td><td>z</td>';
  const { rows, width } = layOut(`<table${attrs}><tr>${row}</table>`, 330);
  // in the bold typeface
  expect(rows[0]![1]![1]).toBeGreaterThan(97.1);
  expect(width).toBeGreaterThan(330);
});

test('a table that asks for more than the page gets the page, unless its columns are too many', () => {
  const ask = (cells: string[]) => layOut(`<table width="800"><tr><td>${cells.join('<td>')}</table>`, 330).width;
  const prices = ['سکه امامی', '۷۸٬۲۰۰٬۰۰۰', '$67,420.55', '+۱٫۲٪'];
  expect(ask(prices)).toBe(330);
  expect(ask([...prices, 'ماه', 'سال'])).toBeGreaterThan(500);
});

test('the edge of the page never hides the last signs of a column alone', () => {
  const figure = '<td>1,234,567,890';
  const { rows, width } = layOut(`<table width="100%"><tr>${figure.repeat(3)}<td>+12.5%</table>`, 330);
  expect(width - 330).toBeCloseTo((rows[0]!.at(-1)![1] as number) / 2);
});

test.each([300, 328, 360, 398])('%i points wide, the edge cuts words that stand at the right', (available) => {
  const row = ['سکه امامی', '۷۸٬۲۰۰٬۰۰۰', '۷۸٬۴۰۰٬۰۰۰', '۱٫۲٪', '۷۹٬۰۰۰٬۰۰۰', '۷۷٬۰۰۰٬۰۰۰'];
  const { rows } = layOut(`<table width="800"><tr><td>${row.join('<td>')}</table>`, available, true);
  let end = 0;
  const [text, cut] = rows[0]!.find(([, column]) => (end += column as number) > available)!;
  const words = Math.max(48, getLongestWord([text as string], look));
  expect(end - (cut as number)).toBeLessThan(available);
  expect(available - (end - words)).toBeGreaterThan(20);
});

test('a table keeps the width it asks for, when its content has room', () => {
  expect(layOut('<table width="200"><tr><td>a<td>b</table>', 330).width).toBe(200);
});

test.each([328, 330, 360, 372, 480])(
  '%i points wide, the edge of the page cuts the columns that go on',
  (available) => {
    const inSight = [4, 5, 6].map((columns) => {
      const { rows, width } = layOut(`<table><tr>${'<td>a'.repeat(columns)}</table>`, available);
      const column = rows[0]![0]![1] as number;
      return width > available + 1 ? Math.min(available % column, column - (available % column)) : column;
    });
    expect(Math.min(...inSight)).toBeGreaterThan(30);
  },
);

test('what stands in a table outside its cells is told', () => {
  const html =
    '<table>a<br><caption>b</caption><tr><p>c</p><td>d</td></tr><td>e</td><td>f</td><colgroup><tr><td>g</table>';
  const { rows, outside } = layOutTable(parseHtml(html).children[0] as HtmlNode, 300, () => 0);
  expect(rows.map(({ cells }) => cells.map(({ node }) => node?.children[0]))).toEqual([['d'], ['e', 'f'], ['g']]);
  expect(outside).toMatchObject([
    { children: ['a', ' ', { tag: 'caption' }] },
    { children: [{ tag: 'p', children: ['c'] }] },
  ]);
});
