import { dropMarks } from '../language/keepOrder';

const hematAtEnd = /همت\s*$/;
const tomanAtEnd = /\s*(تومان|ت|toman|irt)\s*$/i;

export const hasTomanAmount = (text: string) => /[\d٠-٩۰-۹]/.test(text);

/** One hemat is a thousand billion Toman. */
export const hasHematUnit = (text: string) => hematAtEnd.test(dropMarks(text));

/** The amount alone, to stand beside the Toman sign; a hemat unit stays. */
export const stripTomanUnit = (text: string) => {
  const plain = dropMarks(text);
  return (hematAtEnd.test(plain) ? plain : plain.replace(tomanAtEnd, '')).trim();
};

/** The amount for a screen reader: short forms of the unit are no words. */
export const spellToman = (text: string, unit: string) =>
  hasHematUnit(text) || !hasTomanAmount(text) ? text : `${stripTomanUnit(text)} ${unit}`;

/** Size and place of the Toman sign beside an amount. */
export const getTomanMetrics = (fontSize: number) => ({
  size: Math.max(14, 0.9 * fontSize),
  gap: 0.2 * fontSize,
  translateY: -(0.1 * fontSize + 1),
});
