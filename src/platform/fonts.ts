/** The typefaces are part of the installed app (see the fonts in app.config.ts), so there is nothing to load. */
export const fontStack = (family: string) => family;
