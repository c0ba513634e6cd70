import { writeDigits } from '../numbers/digitText';
import type { Language } from './language';

const words = { fa: 'از', en: 'of' };

/** How far something has come, as it is read out: "2 of 5". */
export const outOf = (reached: number, all: number, language: Language) =>
  writeDigits(`${reached} ${words[language]} ${all}`, language);
