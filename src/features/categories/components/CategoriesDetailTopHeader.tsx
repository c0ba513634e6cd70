import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { createFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import { LineChart } from '@/ui/figures/PercentBar';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { LayoutConstants } from '@/ui/layout/constants';
import { Skeleton } from '@/ui/loading/Skeleton';
import { fitSize, keepSize } from '@/ui/text/fitSize';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { getCategoryBullishPercent } from '../bullishShare';
import type { CategoriesDetailMetaModel } from '../models';

const { percent } = createFormatters();
const { usd } = createFormatters({ precision: 'medium' });

type Props = {
  /** Undefined until the category has come. */
  detailHeader?: CategoriesDetailMetaModel;
  loading: boolean;
  onOpenCoin: (id: number) => void;
};

const INSET = 20;
const GAP = 12;
const LOGO = 18;
const LOGO_GAP = 5;
const BEST_NAME_WIDTH = (LayoutConstants.WIDTH - 2 * INSET - 2 * GAP) / 3 - LOGO - LOGO_GAP;

/** The figures of a category. */
export const CategoriesDetailTopHeader = ({ detailHeader: figures, loading, onOpenCoin }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const fontStep = useFontStep();
  const best = figures?.best_performing_asset_id;
  const rising = figures && getCategoryBullishPercent(figures);

  const getSignColor = (figure: number | undefined) => {
    if (!figure || !roundChange(figure)) return color.COLOR_TEXT_400;
    return figure > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  };
  const renderCell = (label: string, content: ReactNode, Cell: ComponentType<ViewProps> = ReadAsOne) => (
    <Cell style={styles.cell}>
      <Text size={keepSize(11, fontStep)} weight="400" numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
        {label}
      </Text>
      {loading ? <Skeleton width={64} height={14} style={{ marginTop: 4 }} /> : content}
    </Cell>
  );
  const renderPercent = (figure: number | undefined, size = 14) => (
    <Text size={size} style={{ color: getSignColor(figure) }}>
      {figure !== undefined ? percent.toPlainString(figure) : '—'}
    </Text>
  );
  const renderAmount = (amount: number | undefined) => (
    <Text size={14} style={{ color: color.COLOR_TEXT_400 }}>
      {amount !== undefined ? usd.toPlainString(amount) : '—'}
    </Text>
  );

  return (
    <View style={styles.header}>
      <View style={[styles.row, styles.first]}>
        {renderCell(
          value.bestPerformance,
          best ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={best.name}
              disabled={!best.id}
              hitSlop={12}
              onPress={() => onOpenCoin(best.id)}
              style={({ pressed }) => [styles.best, { opacity: pressed ? 0.65 : 1 }]}
            >
              <CoinLogo size={LOGO} logo={best.logo} coinColor={color.COLOR_BORDER_200} />
              <Text
                size={fitSize(best.name, BEST_NAME_WIDTH, [14, 13, 12, 11], fontStep)}
                numberOfLines={1}
                style={{ color: color.COLOR_TEXT_400, flexShrink: 1 }}
              >
                {best.name}
              </Text>
            </Pressable>
          ) : null,
          View,
        )}
        {renderCell(value.totalDominance, renderPercent(figures?.total_dominance))}
        {renderCell(`${value.avgChange24h}%`, renderPercent(figures?.average_price_change_24h))}
      </View>
      <View style={styles.row}>
        {renderCell(
          value.gainersAndLosers,
          rising === undefined ? (
            <Text style={{ color: color.COLOR_TEXT_400 }}>—</Text>
          ) : (
            <View style={styles.shares}>
              <LineChart
                percent={rising}
                hideText
                activeTintColor={color.COLOR_CHART_UP}
                backgroundTintColor={color.COLOR_CHART_DOWN}
              />
              <View style={styles.ends}>
                <Text
                  accessibilityLabel={`${percent.toPlainString(rising)} ${value.bullish}`}
                  size={12}
                  style={{ color: color.COLOR_CHART_UP }}
                >
                  {percent.toPlainString(rising)}
                </Text>
                <Text
                  accessibilityLabel={`${percent.toPlainString(100 - rising)} ${value.bearish}`}
                  size={12}
                  style={{ color: color.COLOR_CHART_DOWN }}
                >
                  {percent.toPlainString(100 - rising)}
                </Text>
              </View>
            </View>
          ),
        )}
        {renderCell(value.dailyVol, renderAmount(figures?.total_volume))}
        {renderCell(
          value.marketCap,
          <>
            {renderAmount(figures?.total_market_cap)}
            {renderPercent(figures?.total_market_cap_24h, 12)}
          </>,
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { height: LayoutConstants.CATEGORY_HEADER_HEIGHT, gap: 8, paddingHorizontal: INSET, paddingVertical: 12 },
  row: { flexDirection: 'row', gap: GAP },
  first: { height: 44 },
  cell: { flex: 1, alignItems: 'flex-end', gap: 2 },
  best: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: LOGO_GAP },
  shares: { alignSelf: 'stretch' },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
