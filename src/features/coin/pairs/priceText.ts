import type { Language } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { createFormatters } from '@/core/numbers/formatters';

const formatters = createFormatters({ language: 'en' });

export type PairCurrency = 'usd' | 'toman';

/** A market's price, without the word "Toman". */
export const writePairPrice = (currency: PairCurrency, amount?: number) =>
  amount === undefined ? '—' : formatters.format(amount, currency === 'usd' ? 'usd' : 'number');

type Prices = { price?: number; priceIrt?: number };

/** The known prices of a market for a screen reader. */
export const sayPairPrices = ({ price, priceIrt }: Prices, tomanWord: string, language: Language) =>
  listWords(
    [
      price ? writePairPrice('usd', price) : undefined,
      priceIrt ? `${writePairPrice('toman', priceIrt)} ${tomanWord}` : undefined,
    ],
    language,
  );
