import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useQuery } from '@/data/cache/queries';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { buildIndexSeries, getIndexFrames, indexCharts, type IndexEntry } from '../indices';
import { getDominanceChartQueryOptions } from '../queries';
import { Chips } from './Chips';
import { DominanceShares } from './DominanceShares';
import { IndexChartCard } from './IndexChartCard';

/** The charts of the whole market. They are asked for only while the tab is `enabled`. */
export const DominanceIndices = ({ enabled }: { enabled: boolean }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { width } = useWindowDimensions();
  const [entry, setEntry] = useState<IndexEntry>(indexCharts[0]);
  const [ranges, setRanges] = useState<Partial<Record<string, string>>>({});
  const frames = getIndexFrames(entry.api);
  const range = ranges[entry.api] ?? frames[0]?.range ?? '1d';
  const query = useQuery({ ...getDominanceChartQueryOptions({ apiType: entry.api, range }), enabled });
  const series = query.data ? buildIndexSeries(query.data, entry.api, color[entry.color]) : [];
  const pull = usePullRefresh(query.refetch);

  return (
    <ScrollView refreshControl={<PullRefreshControl {...pull} />} contentContainerStyle={styles.content}>
      <Chips
        options={indexCharts}
        getLabel={({ title }) => value[title]}
        selected={entry}
        onSelect={setEntry}
        minWidth={(width - 56) / 4}
      />
      <IndexChartCard
        type={entry.type}
        series={series}
        frames={frames}
        range={range}
        onSelectRange={(next) => setRanges((chosen) => ({ ...chosen, [entry.api]: next }))}
        isPending={query.isPending}
        isFetching={query.isFetching}
        isError={query.isError}
        onRetry={() => void query.refetch()}
      />
      {entry.api === 'dominance' && series.length > 0 && <DominanceShares series={series} />}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { paddingBottom: 32 } });
