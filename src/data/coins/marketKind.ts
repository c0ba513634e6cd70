export type MarketKind = 'crypto' | 'gold' | 'fiat';

/** The market of an asset, by the `type` of its record. */
export const getMarketKind = (asset?: { type?: string } | null): MarketKind => {
  if (asset?.type === 'commodity') return 'gold';
  return asset?.type === 'fiat' ? 'fiat' : 'crypto';
};
