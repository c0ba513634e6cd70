/** Phones know the language of an app's texts by themselves. */
export const namePageLanguage = (_language: string) => {};
