import type { Palette } from '@/core/theme/palettes';

export const ChartTypes = {
  CoinType: 0,
  PortfolioType: 1,
  DollarType: 2,
  MarketcapType: 3,
  DominanceType: 4,
  FullChartType: 5,
  FearAndGreedType: 6,
  AltcoinSeasonType: 7,
} as const;

export type ChartType = (typeof ChartTypes)[keyof typeof ChartTypes];

const bitcoin = { fa: { id: 3, label: 'بیت‌کوین' }, en: { id: 3, label: 'BTC' } };
const toman = { fa: { id: 2, label: 'تومان' }, en: { id: 2, label: 'Toman' } };
const dollar = { fa: { id: 1, label: 'دلار' }, en: { id: 1, label: 'USD' } };

type Chart = {
  chartType: ChartType;
  language: string;
  /** Of an asset that is reckoned in Toman in every language. */
  isTomanFirst?: boolean;
};

const getBases = ({ chartType, language, isTomanFirst }: Chart) => {
  if (chartType !== ChartTypes.CoinType) return [toman.fa, dollar.fa];
  if (language === 'fa') return [bitcoin.fa, toman.fa, dollar.fa];
  return isTomanFirst ? [bitcoin.en, toman.en, dollar.en] : [bitcoin.en, dollar.en];
};

/** The currencies in which a chart can be drawn: 1 dollar, 2 Toman, 3 bitcoin. */
export const getBasePriceButtons = ({ color, ...chart }: Chart & { color: Palette }) =>
  getBases(chart).map((base) => ({ ...base, tintColor: color.COLOR_PRIMARY }));
