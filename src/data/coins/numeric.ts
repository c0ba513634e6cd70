import { readNumber } from '@/data/requests/readers';

/** A figure as the servers send it: a JSON number or a numeric text such as "0.52". */
export type Numeric = number | string;

/** A sent figure as it came, since a text may be more exact than a number; undefined when it is none. */
export const readFigure = (value: unknown): Numeric | undefined => {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  return typeof value === 'string' && readNumber(value) !== undefined ? value : undefined;
};
