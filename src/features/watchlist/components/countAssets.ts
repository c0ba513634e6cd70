import { agree } from '@/core/language/agree';
import type { Language } from '@/core/language/language';

const words = { fa: 'ارز', en: 'Assets' };

/** "3 Assets"; the digits are left to the text that shows it. */
export const countAssets = (count: number, language: Language) => `${count} ${agree(count, words[language])}`;
