/** Follows the number of a watchlist's coins. */
export const assetWords = { fa: 'ارز', en: 'Assets' };
