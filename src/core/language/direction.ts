import { useTranlator } from './language';

const directions = {
  fa: {
    row: { flexDirection: 'row-reverse' },
    column: { alignItems: 'flex-end' },
    align: { textAlign: 'right' },
    text: { textAlign: 'right', writingDirection: 'rtl' },
  },
  en: {
    row: { flexDirection: 'row' },
    column: { alignItems: 'flex-start' },
    align: { textAlign: 'left' },
    text: { textAlign: 'left', writingDirection: 'ltr' },
  },
} as const;

/**
 * Styles that begin where the language does: the children of a row and of a column, short texts and figures
 * (`align`), and sentences, whose punctuation follows too (`text`).
 */
export const useDirection = () => directions[useTranlator().language];
