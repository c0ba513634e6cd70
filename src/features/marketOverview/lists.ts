export const DominanceListType = {
  NetworkFeeType: 0,
  TrendsType: 1,
  WinnerType: 2,
  LoserType: 3,
  NewType: 4,
  NewMonthType: 5,
  NewYearType: 6,
} as const;

const peak = { sort: 'ath_desc', currency: 'usd' };

const requests: Record<number, { url: string; query?: object }> = {
  [DominanceListType.NetworkFeeType]: { url: '/market/network-fee' },
  [DominanceListType.TrendsType]: { url: '/market/trends', query: { range: '7d' } },
  [DominanceListType.WinnerType]: { url: '/market', query: { sort: 'price_change_24h_desc', verified: true } },
  [DominanceListType.LoserType]: { url: '/market', query: { sort: 'price_change_24h_asc', verified: true } },
  [DominanceListType.NewType]: { url: '/market', query: { sort: 'created_at_desc' } },
  [DominanceListType.NewMonthType]: { url: '/market/peak', query: { ...peak, range: '1m', included_ranges: '1m' } },
  [DominanceListType.NewYearType]: { url: '/market/peak', query: { ...peak, range: '1y', included_ranges: '1y' } },
};

export const getDominanceListRequest = (listType: number, part: { limit: number } | { page: number }) => {
  const request = requests[listType];
  if (!request) throw new Error(`Unknown list: ${listType}`);
  return { url: request.url, query: { deprecated: false, ...part, ...request.query } };
};

/** The lists of coins in the order of their chips; `texts` begins the names of title and description. */
export const dominanceAssetFilters = [
  { type: DominanceListType.TrendsType, label: 'dominance_assets_trends', texts: 'dominance_trends' },
  { type: DominanceListType.WinnerType, label: 'dominance_assets_winners', texts: 'dominance_winner' },
  { type: DominanceListType.LoserType, label: 'dominance_assets_losers', texts: 'dominance_loser' },
  { type: DominanceListType.NewType, label: 'dominance_assets_new', texts: 'dominance_new_price' },
  { type: DominanceListType.NewMonthType, label: 'dominance_assets_month_peak', texts: 'dominance_new_month' },
  { type: DominanceListType.NewYearType, label: 'dominance_assets_year_peak', texts: 'dominance_new_year' },
] as const;

export type AssetFilter = (typeof dominanceAssetFilters)[number];
