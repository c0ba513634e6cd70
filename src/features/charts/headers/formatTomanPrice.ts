import type { Language } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';

/** With the digits of the language; it stands beside the Toman sign. No price is 0: that one is not known. */
export const formatTomanPrice = (price: number, language: Language) =>
  price ? defaultFormatters.format(price, language === 'fa' ? 'toman' : 'number') : '—';
