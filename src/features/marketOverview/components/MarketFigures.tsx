import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { type MarketHeaderBase, useLiveTether } from '@/features/coins';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

import { getFearGreedColor } from '../fearGreed';
import { getMarketSummary } from '../marketSummary';
import { formatSignedPercent, getChangeColor, getSummaryTexts } from '../summaryTexts';
import { FearGreedProgress } from './FearGreedProgress';
import { MarketFigure } from './MarketFigure';

/** The state of the whole market in four large figures. */
export const MarketFigures = ({ header, loading }: { header: MarketHeaderBase | undefined; loading: boolean }) => {
  const { color, theme } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const tether = useLiveTether(header?.tether, useIsFocused());
  const figures = getMarketSummary({ ...header, tether });
  const texts = getSummaryTexts(figures, language);
  const { marketChange, tetherChange, fearGreed } = figures;
  const row = [styles.row, direction.row];
  const line = { backgroundColor: color.COLOR_BORDER_200 };
  const hasMood = fearGreed !== null;

  const renderChange = (change: number | null) => (
    <Text size={13} weight="500" style={{ color: getChangeColor(change, color) }}>
      {loading ? '' : formatSignedPercent(change)}
    </Text>
  );
  const renderMood = () => {
    if (loading) return <Skeleton width="78%" height={6} borderRadius={3} />;
    return hasMood && <FearGreedProgress value={fearGreed} />;
  };

  return (
    <View>
      <View style={row}>
        <MarketFigure label={value.marketcap} amount={texts.marketCap} loading={loading}>
          {renderChange(marketChange)}
        </MarketFigure>
        <MarketFigure label={value.home_bitcoin_dominance} amount={texts.bitcoinDominance} loading={loading}>
          <Text size={13} style={{ color: color.COLOR_TEXT_200 }}>
            {value.totalDominance}
          </Text>
        </MarketFigure>
      </View>
      <View style={[styles.across, line]} />
      <View style={row}>
        <MarketFigure label={`${value.UsdtRate} (${value.toman})`} amount={texts.tetherPrice} toman loading={loading}>
          {renderChange(tetherChange)}
        </MarketFigure>
        <MarketFigure
          label={value.fear_and_greed_title}
          amount={texts.fearGreed}
          amountColor={hasMood ? getFearGreedColor(fearGreed, theme) : undefined}
          note={texts.mood}
          loading={loading}
        >
          {renderMood()}
        </MarketFigure>
      </View>
      <View style={[styles.down, line]} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  across: { height: StyleSheet.hairlineWidth },
  down: { position: 'absolute', top: 16, bottom: 16, left: '50%', width: StyleSheet.hairlineWidth },
});
