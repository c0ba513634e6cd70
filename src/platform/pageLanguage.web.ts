/** Screen readers choose their voice by it. */
export const namePageLanguage = (language: string) => {
  document.documentElement.lang = language;
};
