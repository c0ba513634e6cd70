const STANDS_ALONE = /[اآدذرزژو]$/;

/** Joins two parts of a Persian name, with the non-joiner only where letters would otherwise connect. */
export const joined = (first: string, second: string): string =>
  first + (STANDS_ALONE.test(first) ? '' : '\u200c') + second;
