import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { type MarketHeaderBase, useLiveTether } from '@/features/coins';
import {
  FearGreedProgress,
  formatSignedPercent,
  getChangeColor,
  getFearGreedColor,
  getMarketSummary,
  getSummaryTexts,
} from '@/features/marketOverview';
import { SkeletonGroup } from '@/ui/loading/Skeleton';
import { SectionFailure } from '@/ui/states/SectionFailure';
import { Text } from '@/ui/text/Text';

import { SummaryColumn } from './SummaryColumn';

type Props = {
  data: MarketHeaderBase | undefined;
  loading: boolean;
  error: boolean;
  retrying: boolean;
  onRetry: () => void;
  onPress: () => void;
  onPressTether: () => void;
};

/** The state of the whole market in four figures. */
export const MarketSummary = ({ data, loading, error, retrying, onRetry, onPress, onPressTether }: Props) => {
  const { color, theme } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const tether = useLiveTether(data?.tether, useIsFocused());
  const figures = getMarketSummary({ ...data, tether });
  const texts = getSummaryTexts(figures, language);
  const { marketChange, tetherChange, fearGreed } = figures;
  const moodColor = fearGreed === null ? color.COLOR_TEXT_500 : getFearGreedColor(fearGreed, theme);

  const figure = { size: 14, weight: '700', numberOfLines: 1, adjustsFontSizeToFit: true } as const;
  const figureStyle = [styles.figure, { color: color.COLOR_TEXT_500 }];
  const renderChange = (change: number | null) => (
    <Text size={12} numberOfLines={1} style={[styles.second, { color: getChangeColor(change, color) }]}>
      {formatSignedPercent(change)}
    </Text>
  );
  const divider = <View style={[styles.divider, { backgroundColor: color.COLOR_BORDER_200 }]} />;

  return (
    <SectionFailure
      visible={error && !data}
      message={value.home_market_summary_error}
      retrying={retrying}
      onRetry={onRetry}
    >
      <SkeletonGroup>
        <View style={[styles.strip, direction.row, { borderColor: color.COLOR_BORDER_200 }]}>
          <SummaryColumn
            narrow
            title={value.marketcap}
            spoken={[texts.marketCap, formatSignedPercent(marketChange)]}
            loading={loading}
            onPress={onPress}
          >
            <Text {...figure} style={figureStyle}>
              {texts.marketCap}
            </Text>
            {renderChange(marketChange)}
          </SummaryColumn>
          {divider}
          <SummaryColumn
            title={`${value.UsdtRate} (${value.toman})`}
            spoken={[texts.tetherPrice, formatSignedPercent(tetherChange)]}
            loading={loading}
            onPress={onPressTether}
          >
            <Text {...figure} toman style={figureStyle}>
              {texts.tetherPrice}
            </Text>
            {renderChange(tetherChange)}
          </SummaryColumn>
          {divider}
          <SummaryColumn
            title={value.home_bitcoin_dominance}
            spoken={[texts.bitcoinDominance, value.totalDominance]}
            loading={loading}
            onPress={onPress}
          >
            <Text {...figure} style={figureStyle}>
              {texts.bitcoinDominance}
            </Text>
            <Text size={10} numberOfLines={1} style={[styles.second, { color: color.COLOR_TEXT_200 }]}>
              {value.totalDominance}
            </Text>
          </SummaryColumn>
          {divider}
          <SummaryColumn
            title={value.fear_and_greed_title}
            spoken={[texts.fearGreed, texts.mood]}
            loading={loading}
            onPress={onPress}
          >
            <Text {...figure} style={[styles.figure, { color: moodColor }]}>
              {texts.fearGreed}
              {fearGreed !== null && (
                <Text size={11} weight="500" style={[styles.mood, { color: moodColor }]}>
                  {` · ${texts.mood}`}
                </Text>
              )}
            </Text>
            <View style={[styles.second, styles.progress]}>
              {fearGreed === null ? (
                <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
                  {texts.mood}
                </Text>
              ) : (
                <FearGreedProgress value={fearGreed} />
              )}
            </View>
          </SummaryColumn>
        </View>
      </SkeletonGroup>
    </SectionFailure>
  );
};

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', minHeight: 90, paddingHorizontal: 6, paddingVertical: 13, borderBottomWidth: 1 },
  divider: { width: 1, height: 44, alignSelf: 'center' },
  figure: { lineHeight: 20, paddingVertical: 2, textAlign: 'center' },
  // lower than the line it stands in, which it must not raise
  mood: { lineHeight: 14 },
  second: { height: 18, lineHeight: 18, textAlign: 'center' },
  progress: { width: '100%', alignItems: 'center', justifyContent: 'center' },
});
