import { toLatinDigits, twoDigits } from './digitText';

/** A displayed number such as "$۱۲,۳۴۵" back as plain digits. */
export const convertNumber = (value: string | number) => toLatinDigits(String(value).replace(/[$%,]/g, ''));

export const convertFarsiToEnglishDigits = (value?: string | number | null) =>
  String(value ?? '')
    .replaceAll(',', '')
    .replace(/[۰-۹]/g, toLatinDigits);

/** Typed text with Latin digits and a plain decimal point; other values pass through. */
export const fixNumbers = <Value>(value: Value) =>
  typeof value === 'string' ? toLatinDigits(value).replace('٫', '.') : value;

export const validatePrice = (text: string) => text.match(/^\d*\.?\d*$/);

const toPart = (value: number) => (value > 9 ? value : twoDigits(value));

/** The parts of a countdown, ready to be joined by colons. */
export const secondsToTime = (seconds: number) => {
  const rest = Math.round(seconds);
  return {
    h: toPart(Math.floor(rest / 3600)),
    m: toPart(Math.floor((rest % 3600) / 60)),
    s: toPart(rest % 60),
  };
};
