const latin = (digits: RegExp) => (text: string) => text.replace(digits, (digit) => String(digit.charCodeAt(0) % 16));

// both blocks of digits begin at a code that is a multiple of 16
const persianToLatin = latin(/[۰-۹]/g);
const easternToLatin = latin(/[۰-۹٠-٩]/g);

/** A displayed number such as "$۱۲,۳۴۵" back as plain digits. */
export const convertNumber = (value: string | number) => easternToLatin(String(value).replace(/[$%,]/g, ''));

export const convertFarsiToEnglishDigits = (value?: string | number | null) =>
  persianToLatin(String(value ?? '')).replaceAll(',', '');

export const convertPercentageToNumber = (value?: string | number | null) =>
  parseFloat(String(value ?? 0).replace('%', ''));

/** Typed text with Latin digits and a plain decimal point; other values pass through. */
export const fixNumbers = <Value>(value: Value) =>
  typeof value === 'string' ? easternToLatin(value).replace('٫', '.') : value;

export const changeEnToFaNumber = (value: string | number) =>
  String(value)
    .replace(/\d/g, (digit) => '۰۱۲۳۴۵۶۷۸۹'.charAt(Number(digit)))
    .replace('.', '/');

export const validatePrice = (text: string) => text.match(/^\d*\.?\d*$/);

const twoDigits = (value: number) => (value > 9 ? value : `0${value}`);

/** The parts of a countdown, ready to be joined by colons. */
export const secondsToTime = (seconds: number) => {
  const rest = Math.round(seconds);
  return {
    h: twoDigits(Math.floor(rest / 3600)),
    m: twoDigits(Math.floor((rest % 3600) / 60)),
    s: twoDigits(rest % 60),
  };
};
