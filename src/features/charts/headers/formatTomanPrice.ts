import type { Language } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';

/** With the digits of the language; it stands beside the Toman sign. */
export const formatTomanPrice = (price: number, language: Language) =>
  defaultFormatters.format(price || '0', language === 'fa' ? 'toman' : 'number');
