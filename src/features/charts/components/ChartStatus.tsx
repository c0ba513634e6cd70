/*
 * Covers the plot in two cases: while figures load and when there are none to draw. Loading is
 * tested first, so an empty state that is set at the same time stays hidden until loading ends;
 * with neither, nothing is rendered. A portfolio gets a skeleton in its own shape, other kinds a
 * logo. The empty state is a text with at most one button, either to try again or to add a
 * transaction.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import { type ChartType, ChartTypes } from '../kinds';
import type { ChartDescriptor, EmptyChartState } from '../models';
import { PortfolioChartSkeleton } from './PortfolioChartSkeleton';

type Props = {
  type: ChartType;
  shape: ChartDescriptor['shape'];
  loading: boolean;
  emptyChart: EmptyChartState;
  /** Of an empty portfolio. */
  onPressAddTransaction?: () => void;
};

/** A quick answer shows no loader at all. */
const appear = FadeIn.delay(150);

/**
 * Without a button the text stands alone in the middle of the plot.
 */
type EmptyProps = { text: string; button?: { title: string; icon: Icon; onPress: () => void } };

/** The plot is too low for the empty state of lists. */
const EmptyPlot = ({ text, button }: EmptyProps) => {
  const { color } = useTheme();
  return (
    <View style={styles.middle}>
      <Text size={12} style={{ color: color.COLOR_TEXT_300, textAlign: 'center' }}>
        {text}
      </Text>
      {button && (
        <Pressable
          accessibilityRole="button"
          onPress={button.onPress}
          hitSlop={{ top: 5, bottom: 5 }}
          style={({ pressed }) => [styles.button, { borderColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
        >
          <button.icon width={16} height={16} stroke={color.COLOR_PRIMARY} />
          <Text size={12} style={{ color: color.COLOR_PRIMARY }}>
            {button.title}
          </Text>
        </Pressable>
      )}
    </View>
  );
};

/** What lies over the plot while it loads, or when there is nothing to draw. */
export const ChartStatus = ({ type, shape, loading, emptyChart, onPressAddTransaction }: Props) => {
  const { value } = useTranlator();
  const isPortfolio = type === ChartTypes.PortfolioType;
  if (loading) {
    // The loader lets touches through to what lies below it. The empty state does not, because its
    // button has to be pressable.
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
  const { emptyText, tryAgain } = emptyChart;
  const add = onPressAddTransaction && { title: value.add_trans, icon: Icons.Add, onPress: onPressAddTransaction };
  const retry = tryAgain && { title: value.try_again, icon: Icons.Refresh, onPress: tryAgain };
  // Trying again wins over adding: with both handlers given only the retry button is shown, and
  // with neither there is no button. A missing or empty emptyText gives way to the general title.
  return (
    <View style={styles.over}>
      <EmptyPlot text={emptyText || value.empty_title} button={retry ?? add} />
    </View>
  );
};

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill },
  untouchable: { pointerEvents: 'none' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  button: {
    minWidth: 150,
    paddingHorizontal: 12,
    height: 35,
    borderWidth: 1,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
