/** Coins that share a theme. Of the two shares in percent, either may be missing. */
export type MarketCategory = {
  id: number;
  name: string;
  fa_name: string;
  linked_assets: number;
  /** The best one first. */
  top_performing_assets_ids: number[];
  positive_price_change_assets: number;
  negative_price_change_assets: number;
  positive_percent_price_change_assets?: number;
  negative_percent_price_change_assets?: number;
  /** Only sponsored entries have one. */
  banner_destination?: string;
};

/** The figures of a whole category. */
export type CategoriesDetailMetaModel = {
  count: number;
  /** In percent, like the shares below. */
  average_price_change_24h: number;
  total_market_cap: number;
  total_market_cap_24h: number;
  total_dominance: number;
  total_volume: number;
  negative_price_change_assets: number;
  positive_price_change_assets: number;
  best_performing_asset_id: { id: number; name: string; logo: string } | null;
};

type Sent = { [Field in keyof CategoriesDetailMetaModel]?: CategoriesDetailMetaModel[Field] | null };

export const CategoriesDetailMetaModel = (source: Sent = {}): CategoriesDetailMetaModel => ({
  count: source.count || 0,
  average_price_change_24h: source.average_price_change_24h || 0,
  total_market_cap: source.total_market_cap || 0,
  total_market_cap_24h: source.total_market_cap_24h || 0,
  total_dominance: source.total_dominance || 0,
  total_volume: source.total_volume || 0,
  negative_price_change_assets: source.negative_price_change_assets || 0,
  positive_price_change_assets: source.positive_price_change_assets || 0,
  best_performing_asset_id: source.best_performing_asset_id || null,
});

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    category: MarketCategory;
  }
}
