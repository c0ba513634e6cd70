import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';
import { readChartHistory } from '@/features/charts';
import { coinsModifier } from '@/features/coins';

/** The assets that the converter starts with; null when the first page of the market lacks one. */
export const apiGetCalculatorDefaultCoins = async () => {
  const query = { sort: 'rank_asc', page: 1 };
  const request = { url: '/market', query, isPublic: true, hasPrices: true, priority: RequestPriority.HIGH };
  const { data } = await Get(request).promise;
  const coins = coinsModifier({ data, removeAds: true });
  const find = (name: string) => coins.find((coin) => coin.name === name) ?? null;
  return { firstCoin: find('Bitcoin'), secondCoin: find('Ethereum') };
};

export type CoinChartWindow = {
  id: number;
  /** Milliseconds, like `to`. */
  from: number;
  to: number;
  /** One row a day or one in 30 days. */
  interval: '1d' | '30d';
};

export const apiGetCalculatorCoinChart = async ({ id, from, to, interval }: CoinChartWindow) => {
  const query = { id, from: Math.floor(from / 1000), to: Math.floor(to / 1000), interval };
  const { data } = await Get({ url: '/market/chart/coin', query, isPublic: true }).promise;
  return readChartHistory(data);
};
