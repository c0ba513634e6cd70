const eNotation = /^[+-]?\d*\.?\d+e[+-]?\d+$/i;

export const isENotation = (text: string) => eNotation.test(text);

/** "1.5e-7" → "0.00000015". A zero keeps the decimals of the text it was read from. */
export const convertENotationToRegularNumber = (number: number, text = '') => {
  const typedZero = /^(0\.0+)e/i.exec(text)?.[1];
  if (number === 0 && typedZero) return typedZero;

  const [mantissa = '', exponentText] = String(number).split('e');
  if (exponentText === undefined) return mantissa;
  const exponent = Number(exponentText);
  const [whole = '', fraction = ''] = mantissa.split('.');
  if (exponent < 0) return number.toFixed(Math.min(fraction.length - exponent, 100));
  // numbers are only written with an exponent when it exceeds the digits of their fraction
  return whole + fraction.padEnd(exponent, '0');
};
