/*
 * Names the kinds of chart by number and builds the currency buttons for one. getBases picks
 * currencies by chart kind and language, and getBasePriceButtons copies each with the palette's
 * primary colour, leaving the shared constants unchanged.
 */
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
const toman = { id: 2, label: 'تومان' };
const dollar = { fa: { id: 1, label: 'دلار' }, en: { id: 1, label: 'USD' } };

const getBases = (chartType: ChartType, language: string) => {
  // Language counts for coin charts alone: "fa" gives ids 3, 2, 1, other languages 3 and 1.
  if (chartType !== ChartTypes.CoinType) return [toman, dollar.fa];
  return language === 'fa' ? [bitcoin.fa, toman, dollar.fa] : [bitcoin.en, dollar.en];
};

/** The currencies in which a chart can be drawn: 1 dollar, 2 Toman, 3 bitcoin. */
export const getBasePriceButtons = (chart: { chartType: ChartType; language: string; color: Palette }) =>
  getBases(chart.chartType, chart.language).map((base) => ({ ...base, tintColor: chart.color.COLOR_PRIMARY }));
