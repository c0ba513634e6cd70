import type { MarketKind } from '@/data/coins/marketKind';

import type { ChooseAsset, ChooseTab } from './models';

const CHOOSE_SECTION_PREVIEW = 6;
const CHOOSE_GRID_COLUMNS = 2;

/** What the picker knows of one list of assets. */
export type ChooseListState = { assets: ChooseAsset[]; loading: boolean; failed: boolean };

export type ChooseRow = { key: string } & (
  | { type: 'header'; kind: MarketKind; viewAll: boolean; first: boolean }
  | { type: 'assets'; kind?: MarketKind; assets: ChooseAsset[] }
  | { type: 'skeleton'; kind?: MarketKind }
  | { type: 'error'; tab: ChooseTab }
  | { type: 'empty' }
);

const EMPTY: ChooseRow = { key: 'empty', type: 'empty' };

const kindOf = (tab: ChooseTab) => (tab === 'all' ? undefined : tab);

const buildAssetRows = (tab: ChooseTab, assets: ChooseAsset[]) => {
  const rows: ChooseRow[] = [];
  for (let index = 0; index < assets.length; index += CHOOSE_GRID_COLUMNS) {
    const pair = assets.slice(index, index + CHOOSE_GRID_COLUMNS);
    rows.push({ key: `${tab}-${pair[0]?.id}`, type: 'assets', kind: kindOf(tab), assets: pair });
  }
  return rows;
};

const buildSkeletonRows = (tab: ChooseTab, count: number) =>
  Array.from({ length: count }, (_, index): ChooseRow => ({
    key: `${tab}-skeleton-${index}`,
    type: 'skeleton',
    kind: kindOf(tab),
  }));

const buildError = (tab: ChooseTab): ChooseRow => ({ key: `${tab}-error`, type: 'error', tab });

const buildSection = (kind: MarketKind, { assets, loading, failed }: ChooseListState) => {
  if (loading) return buildSkeletonRows(kind, 3);
  return failed ? [buildError(kind)] : buildAssetRows(kind, assets.slice(0, CHOOSE_SECTION_PREVIEW));
};

/** The overview: the first assets of every kind under its title. */
export const buildSectionRows = (kinds: MarketKind[], states: Record<MarketKind, ChooseListState>): ChooseRow[] => {
  const shown = kinds.filter((kind) => states[kind].loading || states[kind].failed || states[kind].assets.length > 0);
  if (!shown.length) return [EMPTY];
  return shown.flatMap((kind, index) => {
    const { loading, assets } = states[kind];
    const viewAll = !loading && assets.length > CHOOSE_SECTION_PREVIEW;
    return [
      { key: `${kind}-header`, type: 'header', kind, viewAll, first: index === 0 },
      ...buildSection(kind, states[kind]),
    ];
  });
};

/** One list, whole. */
export const buildListRows = (tab: ChooseTab, { assets, loading, failed }: ChooseListState) => {
  if (loading) return buildSkeletonRows(tab, 6);
  if (failed) return [buildError(tab)];
  return assets.length ? buildAssetRows(tab, assets) : [EMPTY];
};
