import type { Language } from './language';

/** Several things in one line, as it is written or read out: "Like, 175". What is missing is left out. */
export const listWords = (words: readonly (string | false | undefined)[], language: Language) =>
  words.filter(Boolean).join(language === 'fa' ? '، ' : ', ');
