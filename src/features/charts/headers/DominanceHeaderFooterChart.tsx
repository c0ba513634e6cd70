import { ScrollView, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { ChartPath } from '../models';
import { interpolateCursor } from '../series/cursor';
import { type ChartPress, useTouchedPoint } from '../series/useChartPress';
import { ChartTime } from './ChartTime';

type Props = { chartsPath: readonly ChartPath[]; type: 'header' | 'footer'; press: ChartPress; width: number };

/** The lines may have different times: the finger goes through all of them. */
const mergeTimes = (paths: readonly ChartPath[]) => {
  const points = paths.flatMap((path) => path.points);
  return [...new Map(points.map(({ x, time }) => [x, { x, time }])).values()].sort((a, b) => a.x - b.x);
};

const getShare = ({ points }: ChartPath, touched?: { x: number }) => {
  if (!touched) return points.at(-1)?.percentChange;
  const shares = { x: points.map(({ x }) => x), y: points.map((point) => point.percentChangeNumber) };
  const share = interpolateCursor(shares, touched.x);
  return share === null ? '—' : defaultFormatters.format(share, 'percent');
};

/** Above the dominance chart the share of each asset, below a chart the time that is shown. */
export const DominanceHeaderFooterChart = ({ chartsPath, type, press, width }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const touched = useTouchedPoint(press, mergeTimes(chartsPath));
  const drawn = chartsPath.filter(({ points }) => points.length > 0);
  const time = touched?.time ?? drawn[0]?.points.at(-1)?.time;
  if (time === undefined) return null;

  if (type === 'footer') {
    return (
      <View style={[styles.footer, { width }]}>
        <ChartTime time={time} />
      </View>
    );
  }
  const getInk = (own?: string) => standOut(own || color.COLOR_PRIMARY, color.COLOR_SURFACE_100, 4.5);
  return (
    <View style={[styles.header, { width }]}>
      <Text weight="500" style={{ color: color.COLOR_TEXT_500, ...direction.align }}>
        {value.Dominance}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.shares}
        contentContainerStyle={styles.spread}
      >
        {drawn.map((path, index) => (
          <ReadAsOne
            // oxlint-disable-next-line react/no-array-index-key -- the lines keep their places
            key={index}
            accessibilityLabel={`${path.info?.symbol ?? value.dominance_others}, ${getShare(path, touched)}`}
            style={styles.share}
          >
            {path.info?.logo ? (
              <CoinLogo size={12} logo={path.info.logo} coinColor={path.color} />
            ) : (
              <Text size={10} style={{ color: getInk(path.color) }}>
                Others:
              </Text>
            )}
            <Text size={10} style={{ color: getInk(path.color) }}>
              {getShare(path, touched)}
            </Text>
          </ReadAsOne>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { flex: 1, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  header: { flex: 1, alignSelf: 'center', justifyContent: 'center', gap: 10 },
  shares: { flexGrow: 0 },
  spread: { minWidth: '100%', justifyContent: 'space-between', gap: 4 },
  share: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
