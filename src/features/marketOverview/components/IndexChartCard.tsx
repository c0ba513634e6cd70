import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ChartTypes, ChartView, frames as allFrames, Ranges } from '@/features/charts';
import { RetryLine } from '@/ui/states/RetryLine';
import { LiveText } from '@/ui/text/LiveText';

import type { IndexEntry, IndexSeries } from '../indices';
import { overviewCard } from './overviewCard';

const HEIGHT = 260;
/** Margins, border and padding of the card, on both sides. */
const AROUND = 58;

type Props = {
  type: IndexEntry['type'];
  series: IndexSeries[];
  /** The ranges to choose from. */
  frames: typeof allFrames;
  range: string;
  onSelectRange: (range: string) => void;
  isPending: boolean;
  isFetching: boolean;
  isError: boolean;
  onRetry: () => void;
};

/** A market index over the chosen range. */
export const IndexChartCard = ({ type, series, frames, range, onSelectRange, ...query }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const width = Math.max(1, useWindowDimensions().width - AROUND);
  const hasPoints = series.some(({ history }) => history.length > 0);
  return (
    <View style={[overviewCard, styles.card, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={styles.chart}>
        {hasPoints || query.isPending ? (
          <ChartView
            key={`${type} ${range}`}
            chart={{
              type,
              shape: 'line',
              range,
              rangeIndex: allFrames.findIndex((frame) => frame.range === range),
              height: HEIGHT,
              width,
              headerHeight: type === ChartTypes.DominanceType ? 66 : 52,
              footerHeight: 26,
              charts: series,
            }}
            loading={!hasPoints}
            initBasePriceIndex={type === ChartTypes.DollarType ? 2 : 1}
          />
        ) : (
          <RetryLine message={value.dominance_section_error} disabled={query.isFetching} onPress={query.onRetry} />
        )}
      </View>
      <Ranges
        height={34}
        width={width}
        timeframes={frames}
        currentIndex={frames.findIndex((frame) => frame.range === range)}
        changeIndex={(index) => onSelectRange(frames[index]?.range ?? range)}
        activeTextColor={color.COLOR_TEXT_500}
      />
      {query.isError && hasPoints && (
        <LiveText size={12} style={{ color: color.COLOR_TEXT_200, textAlign: 'center' }}>
          {value.dominance_refresh_error}
        </LiveText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, padding: 12 },
  chart: { alignSelf: 'stretch', height: HEIGHT, justifyContent: 'center' },
});
