import { type HtmlChild, type HtmlNode, isGap } from './document';
import { dimension } from './styles';

export type TableCell = {
  /** None where a cell of a row above reaches down. */
  node?: HtmlNode;
  column: number;
  span: number;
};

type TableRow = { node: HtmlNode; cells: TableCell[] };

/** `colgroup` holds rows only where its end is not written. */
const SECTIONS = ['thead', 'tbody', 'tfoot', 'colgroup'];
const MAX_SPAN = 12;
const COLUMN = 120;
/** Narrower ones, on average, are no good for sentences. */
const READABLE_COLUMN = 70;
/** A narrower column would set a word letter under letter. */
const NARROWEST_COLUMN = 48;
/** A table looks complete when the edge of the page shows, or hides, no more than this of a column. */
const UNNOTICED = 30;

const isCell = (child: HtmlChild) => typeof child === 'object' && (child.tag === 'td' || child.tag === 'th');

/** The rows of a table, and what stands in it outside its cells, such as the caption. */
const sortOut = (node: HtmlNode) => {
  const rows: HtmlNode[] = [];
  const outside: HtmlChild[] = [];
  const leave = (children: HtmlChild[]) => {
    if (!children.every(isGap)) {
      outside.push({ tag: 'div', attrs: {}, children: children.map((child) => (isGap(child) ? ' ' : child)) });
    }
  };
  let loose: HtmlChild[] = [];
  const closeLoose = () => {
    const cells = loose.filter(isCell);
    if (cells.length > 0) rows.push({ tag: 'tr', attrs: {}, children: cells });
    leave(loose.filter((child) => !isCell(child)));
    loose = [];
  };
  for (const child of node.children) {
    if (typeof child === 'object' && child.tag === 'tr') {
      closeLoose();
      rows.push(child);
      leave(child.children.filter((inner) => !isCell(inner)));
    } else if (typeof child === 'object' && SECTIONS.includes(child.tag)) {
      closeLoose();
      const section = sortOut(child);
      rows.push(...section.rows);
      outside.push(...section.outside);
    } else {
      loose.push(child);
    }
  }
  closeLoose();
  return { rows, outside };
};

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
      if (typeof node === 'string' || !isCell(node)) continue;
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

/** How wide each column must be at least, so that nothing in it breaks that is to stay whole. */
const getLeastWidths = (rows: TableRow[], columns: number, measure: (cell: HtmlNode) => number) => {
  const least = Array.from({ length: columns }, () => NARROWEST_COLUMN);
  for (const { cells } of rows) {
    for (const { node, column, span } of cells) {
      if (!node) continue;
      const share = measure(node) / span;
      for (let each = column; each < column + span; each++) least[each] = Math.max(least[each]!, share);
    }
  }
  return least;
};

/** Columns take the width that one of their cells asks for; the others share what is left. */
const getColumnWidths = (rows: TableRow[], least: number[], tableWidth: number) => {
  const asked = new Map<number, number>();
  for (const { cells } of rows) {
    for (const { node, column, span } of cells) {
      if (!node || span > 1 || asked.has(column)) continue;
      const width = dimension(node.attrs.styleWidth ?? node.attrs.width, tableWidth);
      if (width !== undefined) asked.set(column, Math.min(width, tableWidth));
    }
  }
  const share = Math.max(0, tableWidth - sum([...asked.values()])) / Math.max(1, least.length - asked.size);
  const beyond = least.map((width, column) => Math.max(0, (asked.get(column) ?? share) - width));
  const free = tableWidth - sum(least);
  const all = sum(beyond);
  return least.map((width, column) => width + free * (all ? beyond[column]! / all : 1 / least.length));
};

/**
 * A table that ends with a whole column at the edge of the page, or with the blank before the words of the next one, would
 * look complete: its columns change a little, so that the edge cuts one in the middle, or its words at the right.
 */
const showThatMoreFollows = (widths: number[], least: number[], available: number, rtl: boolean) => {
  const getBlank = (column: number) => (rtl ? Math.max(0, (widths[column] ?? 0) - (least[column] ?? 0)) : 0);
  /** How much wider the columns must be for the edge to cut this one, which ends there. */
  const cut = (column: number, end: number) =>
    rtl ? (available + least[column]! / 2) / end : available / (end - widths[column]! / 2);
  let end = 0;
  const edge = widths.findIndex((width, column) => {
    end += width;
    return end - available <= UNNOTICED && available - end <= UNNOTICED + getBlank(column + 1);
  });
  const next = widths[edge + 1];
  if (edge < 0 || (next === undefined && end < available + 1)) return widths;
  const narrower = next === undefined ? 0 : cut(edge + 1, end + next);
  if (widths.every((width, column) => width * narrower >= least[column]!))
    return widths.map((width) => width * narrower);
  const wider = edge > 0 ? cut(edge, end) : 1;
  return widths.map((width) => width * wider);
};

/** `measure` tells how much room a cell needs at least; with `rtl` its words stand at the right. */
export const layOutTable = (
  table: HtmlNode,
  available: number,
  measure: (cell: HtmlNode) => number,
  { rtl = false } = {},
) => {
  const { rows: found, outside } = sortOut(table);
  const rows = placeCells(found);
  const columns = rows.reduce((most, { cells }) => {
    const last = cells.at(-1);
    return last ? Math.max(most, last.column + last.span) : most;
  }, 1);
  const least = getLeastWidths(rows, columns, measure);
  const asked = dimension(table.attrs.styleWidth ?? table.attrs.width, available) ?? Infinity;
  // one that asks for more than the page was made to fill it
  const fillsPage = available < asked && asked < Infinity && READABLE_COLUMN * columns <= available;
  const meant = Math.min(asked, fillsPage ? available : Math.max(available, COLUMN * columns));
  const widths = showThatMoreFollows(getColumnWidths(rows, least, Math.max(meant, sum(least))), least, available, rtl);
  return {
    rows,
    outside,
    width: sum(widths),
    getWidth: (cell: TableCell) => sum(widths.slice(cell.column, cell.column + cell.span)),
  };
};
