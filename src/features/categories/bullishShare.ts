/** The best signs of how a category does: counts of its coins, and shares of them in percent. Any may be missing. */
type Movement = {
  positive_price_change_assets?: number;
  negative_price_change_assets?: number;
  positive_percent_price_change_assets?: number;
};

const roundCategoryPercent = (percent: number) => Math.round(Math.min(100, Math.max(0, percent)) * 100) / 100;

/** A share that can be shown; undefined when none was sent. */
export const readCategoryPercent = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) ? roundCategoryPercent(value) : undefined;

const isCount = (count: number | undefined): count is number => count !== undefined && count >= 0;

/** How many of the category's coins rose, in percent; undefined when nobody can tell. */
export const getCategoryBullishPercent = ({
  positive_percent_price_change_assets: share,
  positive_price_change_assets: rising,
  negative_price_change_assets: falling,
}: Movement) => {
  if (share !== undefined) return share;
  if (!isCount(rising) || !isCount(falling) || rising + falling === 0) return undefined;
  return roundCategoryPercent((rising / (rising + falling)) * 100);
};
