const eNotation = /^[+-]?\d*\.?\d+e[+-]?\d+$/i;

export const isENotation = (text: string) => eNotation.test(text);

/** "1.5e-7" → "0.00000015". A zero keeps the decimals of the text it was read from. */
export const convertENotationToRegularNumber = (number: number, text = '') => {
  const typedZero = /^(0\.0+)e/i.exec(text)?.[1];
  if (number === 0 && typedZero) return typedZero;

  const written = String(number);
  const end = written.indexOf('e');
  if (end < 0) return written;
  const exponent = Number(written.slice(end + 1));
  const decimals = written.includes('.') ? end - written.indexOf('.') - 1 : 0;
  if (exponent < 0) return number.toFixed(Math.min(decimals - exponent, 100));
  // numbers are only written with an exponent when it exceeds their decimals
  return written.slice(0, end).replace('.', '') + '0'.repeat(exponent - decimals);
};

/** A figure as digits and a point, whichever way it was sent. */
export const toPlainDecimal = (figure: string | number) => {
  const text = String(figure);
  return isENotation(text) ? convertENotationToRegularNumber(Number(text), text) : text;
};
