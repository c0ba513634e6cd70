import { convertENotationToRegularNumber } from '@/core/numbers/eNotation';
import type { CoinModel } from '@/data/coins/coin';
import { readNumber } from '@/data/requests/readers';

/** What can't be read yet, a lone point, is nothing. */
const count = (amount: string) => readNumber(amount) ?? 0;

type Priced = Pick<CoinModel, 'slug' | 'usd'>;

/** Nobody pays anything but a dollar for a tether. */
const getTargetPrice = ({ slug, usd }: Priced) => (slug === 'tether' ? 1 : readNumber(usd));

/** An amount of one asset in another, as plain decimal text; empty when it can't be worked out. */
export const convertAmount = (amount: string, source?: Priced, target?: Priced) => {
  const price = source && readNumber(source.usd);
  const targetPrice = target && getTargetPrice(target);
  if (!price || !targetPrice) return '';
  const converted = count(amount) * (price / targetPrice);
  return Number.isFinite(converted) ? convertENotationToRegularNumber(converted) : '';
};

/** What an amount costs; null when that is not known. */
export const getWorth = (amount: string, price: unknown) => {
  const known = readNumber(price);
  return known ? count(amount) * known : null;
};
