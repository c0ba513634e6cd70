/*
 * Draws a fixed-height row with a short legend on one side and a ring chart on the other. The
 * assets are first reduced to a list of parts with a percentage, colour and label. Legend and ring
 * both read that one list, so a dot and its slice are given the same colour. When the portfolio
 * has more assets than the limit, a button hands the whole portfolio to the PortfoPieSliders
 * screen.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import type { Navigation } from '@/ui/navigation/routes';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { getShares } from '../arithmetic';
import { figures } from '../figures';
import type { PortfoModel } from '../models';
import { layOutSlices, SLICE_COLOR } from '../slices';
import { getPortfolioTexts } from '../texts';
import { AllocationChart } from './AllocationChart';

/**
 * Serves as the limit given to getShares and as the threshold for the button: four assets show no
 * button, five do.
 */
const MOST_PARTS = 4;
const REST_COLOR = '#7B8794';

/** How the value of a portfolio is spread over its assets, in a few words; it leads to the full view. */
export const PortfoCircleChartView = ({ portfolio, height }: { portfolio: PortfoModel; height: number }) => {
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  // An entry without an asset stands for the remaining ones and gets REST_COLOR and the general
  // label. An asset whose colour is missing or blank falls back to SLICE_COLOR.
  const parts = getShares(portfolio.assets, MOST_PARTS).map(({ asset, percent }) => ({
    percent,
    color: asset ? asset.color || SLICE_COLOR : REST_COLOR,
    label: asset?.symbol ?? getPortfolioTexts(language).otherAssets,
  }));
  // With no shares not even the empty row is drawn. The check comes after the hooks, which have to
  // run on every render.
  if (!parts.length) return null;
  // The ring sits in a square of the row's height and the chart is 30 smaller: a height of 150
  // gives a chart of 120 with 15 free on each side.
  return (
    <View style={[styles.row, { height }]}>
      <View style={styles.legend}>
        {parts.map(({ percent, color: tint, label }, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- two assets may share a symbol
          <ReadAsOne key={index} style={styles.part}>
            <View style={[styles.dot, { backgroundColor: tint }]} />
            <Text size={13} weight="medium" numberOfLines={1} style={{ color: color.COLOR_TEXT_400, flexShrink: 1 }}>
              {label}
            </Text>
            <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
              {figures.percent(percent)}
            </Text>
          </ReadAsOne>
        ))}
        {portfolio.assets.length > MOST_PARTS && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${value.asset_diversity}, ${value.all}`}
            onPress={() => navigation.navigate('PortfoPieSliders', { portfolio })}
            hitSlop={{ top: 8, bottom: 8 }}
            style={({ pressed }) => [
              styles.button,
              { ...direction.row, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.6 : 1 },
            ]}
          >
            <Text size={12} style={{ color: color.COLOR_TEXT_300 }}>
              {value.all}
            </Text>
            <ForwardChevron size={14} color={color.COLOR_TEXT_300} />
          </Pressable>
        )}
      </View>
      <View style={[styles.ring, { width: height, height }]}>
        <AllocationChart size={height - 30} thickness={25} slices={layOutSlices(parts, 2)} />
      </View>
    </View>
  );
};

/**
 * The button is 28 high and its hitSlop adds 8 above and 8 below, which makes a touch height of
 * 44.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  legend: { flex: 1, minWidth: 0, gap: 10, alignItems: 'flex-start' },
  part: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  button: { height: 28, alignItems: 'center', gap: 4, paddingHorizontal: 10, borderWidth: 1, borderRadius: 8 },
  ring: { alignItems: 'center', justifyContent: 'center' },
});
