/** A figure as the servers send it: a JSON number or a numeric text such as "0.52". */
export type Numeric = number | string;

/** The number in a sent figure; null when there is none. */
export const readNumeric = (value: unknown): number | null => {
  if (typeof value !== 'number' && (typeof value !== 'string' || value.trim() === '')) return null;
  const number = Number(value);
  return Number.isFinite(number) ? number : null;
};
