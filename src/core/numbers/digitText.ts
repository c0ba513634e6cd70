const foreignDigits = /[٠-٩۰-۹]/g;
const { fromCharCode } = String;
const [ZERO, NINE] = [48, 57];
const TO_PERSIAN = '۰'.charCodeAt(0) - ZERO;

/** Persian and Arabic-Indic digits become Latin ones; the last four bits of their codes are the digit. */
export const toLatinDigits = (text: string) => text.replace(foreignDigits, (digit) => String(digit.charCodeAt(0) & 15));

export const toPersianDigits = (text: string) => {
  const codes: number[] = [];
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index);
    codes[index] = code >= ZERO && code <= NINE ? code + TO_PERSIAN : code;
  }
  return fromCharCode(...codes);
};

/** A number or text with the digits of the language. */
export const writeDigits = (value: number | string, language: string) =>
  language === 'fa' ? toPersianDigits(String(value)) : String(value);

/** 5 → "05" */
export const twoDigits = (number: number | string = 0) => String(number).padStart(2, '0');

/** "1234567" → "1,234,567" */
export const groupDigits = (digits: string, separator = ',') => {
  let end = digits.length % 3 || 3;
  let grouped = digits.slice(0, end);
  for (; end < digits.length; end += 3) grouped += separator + digits.slice(end, end + 3);
  return grouped;
};
