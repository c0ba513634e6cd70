import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { type ChartType, ChartTypes } from '@/core/utils/charts';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Empty } from '@/ui/states/Empty';
import { Text } from '@/ui/text/Text';

import type { ChartDescriptor, EmptyChartState } from '../models';
import { PortfolioChartSkeleton } from './PortfolioChartSkeleton';

type Props = {
  type: ChartType;
  shape: ChartDescriptor['shape'];
  loading: boolean;
  emptyChart: EmptyChartState;
  onPressAddTransaction?: () => void;
};

/** A quick answer shows no loader at all. */
const appear = FadeIn.delay(150);

const EmptyPortfolio = ({ text, onPress }: { text?: string; onPress?: () => void }) => {
  const { color } = useTheme();
  return (
    <View style={styles.middle}>
      <Text size={12} style={{ color: color.COLOR_TEXT_300, textAlign: 'center' }}>
        {text}
      </Text>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        hitSlop={{ top: 5, bottom: 5 }}
        style={({ pressed }) => [styles.add, { borderColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
      >
        <Icons.Add width={16} height={16} stroke={color.COLOR_PRIMARY} />
        <Text size={12} style={{ color: color.COLOR_PRIMARY }}>
          ثبت تراکنش
        </Text>
      </Pressable>
    </View>
  );
};

/** What lies over the plot while it loads, or when there is nothing to draw. */
export const ChartStatus = ({ type, shape, loading, emptyChart, onPressAddTransaction }: Props) => {
  const { value } = useTranlator();
  const isPortfolio = type === ChartTypes.PortfolioType;
  if (loading) {
    return (
      <Animated.View entering={appear} style={[styles.over, styles.untouchable]}>
        {isPortfolio ? (
          <PortfolioChartSkeleton shape={shape} />
        ) : (
          <View style={styles.middle}>
            <LogoLoader size={40} accessibilityLabel={value.loading_text} />
          </View>
        )}
      </Animated.View>
    );
  }
  if (!emptyChart.show) return null;
  return (
    <View style={styles.over}>
      {isPortfolio ? (
        <EmptyPortfolio text={emptyChart.emptyText} onPress={onPressAddTransaction} />
      ) : (
        <Empty description={emptyChart.emptyText} tryAgain={emptyChart.tryAgain} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill },
  untouchable: { pointerEvents: 'none' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  add: {
    width: 150,
    height: 35,
    borderWidth: 1,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
