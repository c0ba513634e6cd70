/**
 * A phone number, "-5%", "@name" or a name of any language as it reads by itself, whichever way the line around it runs:
 * invisible marks set it apart.
 */
export const keepOrder = (text: string) => `\u2068${text}\u2069`;
