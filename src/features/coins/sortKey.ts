/** The column that a list is sorted by, with a leading "-" when descending; empty without an order. */
export type SortKey = string;

/** What a press on a column asks for: a new column begins ascending, the same one turns round. */
export const getPressedSort = (sort: SortKey, column: string): SortKey =>
  sort === '' || sort === column ? `-${column}` : column;
