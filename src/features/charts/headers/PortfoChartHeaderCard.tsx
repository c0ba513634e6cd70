import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { roundChange } from '@/core/numbers/roundChange';
import { saySign } from '@/core/numbers/saySign';
import { spellToman } from '@/core/numbers/toman';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { fitSize } from '@/ui/text/fitSize';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import type { ChartPointHeaderDynamicModel, ChartPointHeaderStaticModel } from '../models';

/** Inside the narrower of the two cards. */
const NARROW = ((LayoutConstants.WIDTH - 48) * 1.5) / 3.5 - 26;

type Props = {
  dynamicPoint?: ChartPointHeaderDynamicModel;
  dynamicTitle: string;
  staticPoint?: ChartPointHeaderStaticModel;
  staticTitle: string;
};

/** What a portfolio or one of its assets is worth, and the profit or loss on it. */
export const PortfoChartHeaderCard = ({ dynamicPoint, dynamicTitle, staticPoint, staticTitle }: Props) => {
  const { color } = useTheme();
  const fontStep = useFontStep();
  const { value, language } = useTranlator();
  const isPersian = language === 'fa';
  const title = [
    styles.title,
    {
      color: color.COLOR_TEXT_200,
      textAlign: isPersian ? 'right' : 'left',
      writingDirection: isPersian ? 'rtl' : 'ltr',
    } as const,
  ];
  const place = { textAlign: isPersian ? 'left' : 'right' } as const;
  const getColor = (amount = 0, neutral?: string) => {
    if (amount === 0) return neutral ?? color.COLOR_TEXT_400;
    return amount > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  };
  const profit = staticPoint?.usdPriceNumber ?? 0;
  return (
    <View style={styles.row}>
      <ReadAsOne
        style={[
          styles.card,
          { flex: 1.5, backgroundColor: color.COLOR_SURFACE_200, borderColor: color.COLOR_SURFACE_200 },
        ]}
      >
        <Text size={fitSize(dynamicTitle, NARROW, [12, 11, 10], fontStep)} numberOfLines={1} style={title}>
          {dynamicTitle}
        </Text>
        <Text size={16} weight="medium" numberOfLines={1} style={[place, { color: color.COLOR_TEXT_400 }]}>
          {dynamicPoint?.usdPrice}
        </Text>
        {isPersian && (
          <Text toman size={12} numberOfLines={1} style={[place, { color: color.COLOR_TEXT_200 }]}>
            {dynamicPoint?.tomanPrice}
          </Text>
        )}
      </ReadAsOne>
      <ReadAsOne
        style={[
          styles.card,
          { flex: 2, backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 },
        ]}
      >
        <Text size={12} numberOfLines={1} style={title}>
          {staticTitle}
        </Text>
        <View style={[styles.profit, { flexDirection: isPersian ? 'row' : 'row-reverse' }]}>
          {profit !== 0 && (
            <View style={profit < 0 && styles.down}>
              <Icons.ArrowAsc width={10} height={10} fill={getColor(profit)} />
            </View>
          )}
          <Text
            accessibilityLabel={saySign(staticPoint?.usdPrice, profit)}
            size={16}
            weight="medium"
            numberOfLines={1}
            style={{ color: getColor(profit), flexShrink: 1 }}
          >
            {staticPoint?.usdPrice}
          </Text>
          <Text
            accessibilityLabel={saySign(staticPoint?.percentChange, staticPoint?.percentChangeNumber)}
            size={12}
            numberOfLines={1}
            style={{ color: getColor(roundChange(staticPoint?.percentChangeNumber ?? 0)) }}
          >
            {staticPoint?.percentChange}
          </Text>
        </View>
        {isPersian && (
          <Text
            toman
            accessibilityLabel={
              staticPoint && saySign(spellToman(staticPoint.tomanPrice, value.toman), staticPoint.tomanPriceNumber)
            }
            size={12}
            numberOfLines={1}
            style={{ textAlign: 'left', color: getColor(staticPoint?.tomanPriceNumber, color.COLOR_TEXT_200) }}
          >
            {staticPoint?.tomanPrice}
          </Text>
        )}
      </ReadAsOne>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 8 },
  card: {
    minWidth: 0,
    borderRadius: 8,
    borderWidth: 1,
    paddingHorizontal: 12,
    paddingVertical: 8,
    justifyContent: 'space-between',
  },
  title: { alignSelf: 'stretch' },
  profit: { alignItems: 'center', gap: 5 },
  down: { transform: [{ rotate: '180deg' }] },
});
