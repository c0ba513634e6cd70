/**
 * A phone number, "-5%", "@name" or a name of any language as it reads by itself, whichever way the line around it runs:
 * invisible marks set it apart.
 */
export const keepOrder = (text: string) => `\u2068${text}\u2069`;

/**
 * Without the invisible marks that copied texts bring along, and with which nothing is found. Joiners stay: Persian words
 * are written with them.
 */
export const dropMarks = (text: string) =>
  text.replace(/[\u061C\u200B\u200E\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g, '');
