import { readList, readRecord } from '@/data/requests/readers';

type SortSetting = {
  /** A column's field, with a leading "-" when descending. */
  sortState: string;
  /** The period of a price change. */
  sortCoinTime?: string;
  /** The sorts that the server offers. */
  sortArray?: readonly { value?: unknown }[];
};

/** The server's sort value for a column: "-price_change" over "7d" is "price_change_7d_desc". */
export const createSortAscDescString = ({ sortState, sortCoinTime, sortArray }: SortSetting) => {
  if (!sortState) return '';
  const isDescending = sortState.startsWith('-');
  const field = isDescending ? sortState.slice(1) : sortState;
  const isChange = field.includes('price_change');
  const words = [field, ...(isChange ? [sortCoinTime || '24h'] : []), isDescending ? 'desc' : 'asc'];
  const sort = words.join('_');

  const offered = readList(sortArray, readRecord)
    .map(({ value }) => value)
    .filter((value) => typeof value === 'string');
  if (offered.includes(sort)) return sort;
  // "price" also stands in "price_change_24h_asc", which is another column
  const isOfColumn = (value: string) => isChange || !value.includes('price_change');
  return offered.find((value) => isOfColumn(value) && words.every((word) => value.includes(word))) ?? sort;
};
