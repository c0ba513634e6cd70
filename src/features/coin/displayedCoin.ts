import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { CoinDetailModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';

type Sources = {
  idOrSlug: Numeric;
  fetched?: CoinDetailModel;
  /** The coin that the app works on. */
  current: CoinDetailModel;
};

/** What a coin's screen shows: its own record, before it has arrived the current coin if it is the same one. */
export const getDisplayedCoin = ({ idOrSlug, fetched, current }: Sources): CoinDetailModel => {
  if (fetched?.id) return fetched;
  const isSame = typeof idOrSlug === 'number' ? current.id === idOrSlug : current.slug === idOrSlug;
  return current.id && isSame ? current : CoinDetailModel();
};

/** "بیت‌کوین (BTC)"; empty while the coin is not known. */
export const getCoinTitle = (coin: CoinDetailModel, language: Language) => {
  const name = getLocalizedLabel(coin, language);
  return name ? `${name} (${coin.symbol})` : coin.symbol;
};
