const foreignDigits = /[٠-٩۰-۹]/g;
const ZERO = 48;
const persian = ['۰', '۱', '۲', '۳', '۴', '۵', '۶', '۷', '۸', '۹'];

/** Persian and Arabic-Indic digits become Latin ones; the last four bits of their codes are the digit. */
export const toLatinDigits = (text: string) => text.replace(foreignDigits, (digit) => String(digit.charCodeAt(0) & 15));

export const toPersianDigits = (text: string) => {
  let result = '';
  for (let index = 0; index < text.length; index++) {
    result += persian[text.charCodeAt(index) - ZERO] ?? text[index];
  }
  return result;
};

/** "1234567" → "1,234,567" */
export const groupDigits = (digits: string, separator = ',') => {
  let end = digits.length % 3 || 3;
  let grouped = digits.slice(0, end);
  for (; end < digits.length; end += 3) grouped += separator + digits.slice(end, end + 3);
  return grouped;
};
