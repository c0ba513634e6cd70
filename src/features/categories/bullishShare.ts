import type { MarketCategory } from './models';

const roundCategoryPercent = (percent: number) => Math.round(Math.min(100, Math.max(0, percent)) * 100) / 100;

const readPercent = (value: unknown) => (Number.isFinite(value) ? roundCategoryPercent(value as number) : undefined);

/** The category with shares that are percentages, or missing. */
export const normalizeCategoryPercentages = (category: MarketCategory): MarketCategory => ({
  ...category,
  positive_percent_price_change_assets: readPercent(category.positive_percent_price_change_assets),
  negative_percent_price_change_assets: readPercent(category.negative_percent_price_change_assets),
});

const isCount = (count: unknown): count is number => Number.isFinite(count) && (count as number) >= 0;

/** How many of the category's coins rose, in percent; undefined when nobody can tell. */
export const getCategoryBullishPercent = ({
  positive_percent_price_change_assets: share,
  positive_price_change_assets: rising,
  negative_price_change_assets: falling,
}: Partial<MarketCategory>) => {
  const sent = readPercent(share);
  if (sent !== undefined) return sent;
  if (!isCount(rising) || !isCount(falling) || rising + falling === 0) return undefined;
  return roundCategoryPercent((rising / (rising + falling)) * 100);
};
