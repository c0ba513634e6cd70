import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { HomeMarketTableHeader, type MarketColumn } from '@/features/coins';

import type { HeaderColumnId, MarketListConfig, MarketListState } from '../models';
import { getHeaderColumnLabel, getHeaderSortDirection, isHeaderColumnSortable, toggleHeaderSort } from '../sorts';
import type { ChangeMarketList } from '../useMarketListState';

type Props = {
  config: MarketListConfig;
  state: MarketListState;
  /** The period of the change column. */
  timeKey: string;
  kind: MarketKind;
  onChange: ChangeMarketList;
};

const columnIds: Record<MarketColumn, HeaderColumnId> = {
  rank: 'rank',
  name: 'name',
  price: 'price',
  price_change: 'change',
};

/** The column titles of the full list: a press sorts by the column. */
export const MarketListTableHeader = ({ config, state, timeKey, kind, onChange }: Props) => {
  const { language } = useTranlator();

  // a column without a label keeps the title of the table
  const getLabel = (column: MarketColumn) =>
    getHeaderColumnLabel(config, state, columnIds[column], language) || undefined;

  return (
    <HomeMarketTableHeader
      kind={kind}
      timeKey={timeKey}
      labels={{
        rank: getLabel('rank'),
        name: getLabel('name'),
        price: getLabel('price'),
        price_change: getLabel('price_change'),
      }}
      isColumnSortable={(column) => isHeaderColumnSortable(config, columnIds[column])}
      onSortColumn={(column) => onChange((current) => toggleHeaderSort(config, current, columnIds[column]))}
      getSortDirection={(column) => getHeaderSortDirection(config, state, columnIds[column])}
    />
  );
};
