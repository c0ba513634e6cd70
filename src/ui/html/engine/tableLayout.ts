import type { HtmlNode } from './document';
import { dimension } from './styles';

export type TableCell = {
  /** None where a cell of a row above reaches down. */
  node?: HtmlNode;
  column: number;
  span: number;
};

type TableRow = { node: HtmlNode; cells: TableCell[] };

const SECTIONS = ['thead', 'tbody', 'tfoot'];
const MAX_SPAN = 12;
const COLUMN = 120;
/** A narrower column would set a word letter under letter. */
const NARROWEST_COLUMN = 48;
/** A table that asks for more is drawn as if it had not asked. */
const WIDEST = 2000;

const findRows = (node: HtmlNode): HtmlNode[] =>
  node.children.flatMap((child) => {
    if (typeof child === 'string') return [];
    if (child.tag === 'tr') return [child];
    return SECTIONS.includes(child.tag) ? findRows(child) : [];
  });

const readSpan = (value?: string) => {
  const span = Math.floor(Number(value));
  return span > 0 ? Math.min(span, MAX_SPAN) : 1;
};

const placeCells = (rows: HtmlNode[]): TableRow[] => {
  /** By column: the first row that is free again. */
  const taken = new Map<number, number>();
  return rows.map((row, rowIndex) => {
    const cells: TableCell[] = [];
    let column = 0;
    const skipTaken = () => {
      const begin = column;
      while ((taken.get(column) ?? 0) > rowIndex) column++;
      if (column > begin) cells.push({ column: begin, span: column - begin });
    };
    for (const node of row.children) {
      if (typeof node === 'string' || (node.tag !== 'td' && node.tag !== 'th')) continue;
      skipTaken();
      const span = readSpan(node.attrs.colspan);
      const height = readSpan(node.attrs.rowspan);
      if (height > 1) for (let each = 0; each < span; each++) taken.set(column + each, rowIndex + height);
      cells.push({ node, column, span });
      column += span;
    }
    skipTaken();
    return { node: row, cells };
  });
};

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Columns take the width that one of their cells asks for; the others share what is left. */
const getColumnWidths = (rows: TableRow[], columns: number, tableWidth: number) => {
  const asked = new Map<number, number>();
  for (const { cells } of rows) {
    for (const { node, column, span } of cells) {
      if (!node || span > 1 || asked.has(column)) continue;
      const width = dimension(node.attrs.styleWidth ?? node.attrs.width, tableWidth);
      if (width !== undefined) asked.set(column, Math.min(Math.max(width, NARROWEST_COLUMN), tableWidth));
    }
  }
  const left = tableWidth - sum([...asked.values()]);
  const share = Math.max(NARROWEST_COLUMN, left / Math.max(1, columns - asked.size));
  const widths = Array.from({ length: columns }, (_, column) => asked.get(column) ?? share);
  const stretch = Math.max(1, tableWidth / sum(widths));
  return widths.map((width) => width * stretch);
};

export const layOutTable = (table: HtmlNode, available: number) => {
  const rows = placeCells(findRows(table));
  const columns = rows.reduce((most, { cells }) => {
    const last = cells.at(-1);
    return last ? Math.max(most, last.column + last.span) : most;
  }, 1);
  const asked = dimension(table.attrs.styleWidth ?? table.attrs.width, available);
  const width =
    asked === undefined || asked > WIDEST
      ? Math.max(available, COLUMN * columns)
      : Math.max(asked, NARROWEST_COLUMN * columns);
  const widths = getColumnWidths(rows, columns, width);
  return {
    rows,
    width: sum(widths),
    getWidth: (cell: TableCell) => sum(widths.slice(cell.column, cell.column + cell.span)),
  };
};
