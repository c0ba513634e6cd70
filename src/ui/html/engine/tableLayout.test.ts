import type { HtmlNode } from './document';
import { parseHtml } from './parser';
import { layOutTable } from './tableLayout';

const layOut = (html: string, available = 300) => {
  const { rows, width, getWidth } = layOutTable(parseHtml(html).children[0] as HtmlNode, available);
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
  expect(layOut('<table width="9999999"><tr><td width="1">a<td>b</table>').rows).toEqual([
    [
      ['a', 48],
      ['b', 252],
    ],
  ]);
});
