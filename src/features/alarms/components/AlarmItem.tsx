/*
 * Draws one alarm as a row: coin, label with target, time of creation and a switch. Label and
 * number format are looked up by the alarm's metric, and the trend colours only percentages.
 * Widths are worked out from the font size, so that the time can be set small enough for the space
 * left over. Opening and switching are separate press areas, and both are handed to the parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { formatDateTime } from '@/core/dates/dates';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { spellToman } from '@/core/numbers/toman';
import { useTheme } from '@/core/theme/theme';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { LayoutConstants } from '@/ui/layout/constants';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep, useFontSize } from '@/ui/text/useFontSize';

import { isPercentMetric, type PriceAlarm } from '../models';
import { rowStyles } from './rowStyles';

/**
 * Both prices share one label, since the format of the figure tells the currency.
 */
const labels = {
  price: 'target_price',
  price_irt: 'target_price',
  price_change_percent_1h: 'changes_1h',
  price_change_percent_24h: 'changes_24h',
} as const;

/**
 * The keys are those of AlarmMetric. A new metric needs an entry here and in labels, otherwise the
 * lookups by metric no longer type-check.
 */
const formats = {
  price: defaultFormatters.usd,
  price_irt: defaultFormatters.toman,
  price_change_percent_1h: defaultFormatters.percent,
  price_change_percent_24h: defaultFormatters.percent,
};

/**
 * The width of the coin column and the round corner of the logo both follow from this side length.
 */
const LOGO = 32;
/** Room for a symbol of five letters, also when texts are large. */
const getCoinWidth = (fontSize: number) => LOGO + 4 + 4 * fontSize;
/** What the page's inset, the switch and the gaps leave. */
const BESIDE_COIN = LayoutConstants.WIDTH - 40 - 40 - 20;

/**
 * onSwitch gets the wished state. The row stores nothing of it, so the parent has to pass a
 * changed item.
 */
type Props = { item: PriceAlarm; onPress: () => void; onSwitch: (isOn: boolean) => void };

/** An alarm with its target, and the switch that turns it off and on. */
export const AlarmItem = ({ item, onPress, onSwitch }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  // When this is 14, the coin column is 32 + 4 + 4 × 14 = 92 wide, the same as the width set in
  // rowStyles. A larger size widens the column and narrows the lines beside it.
  const fontSize = useFontSize(14);
  const fontStep = useFontStep();
  const { coin, metric } = item;
  const label = value[labels[metric]].trim();
  const isPercent = isPercentMetric(metric);
  // Anything other than 'asc', also an empty text, is drawn as a fall.
  const isRise = item.triggerMode === 'asc';
  const trendColor = isRise ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  const Arrow = isRise ? Icons.Asc : Icons.Desc;
  // Only undefined becomes a dash; a target of 0 is still formatted.
  const target = item.target_value === undefined ? '—' : formats[metric].toPlainString(item.target_value);
  // Used for the accessible name alone. The drawn text keeps the plain figure and marks the
  // currency through its toman prop.
  const spokenTarget = metric === 'price_irt' ? spellToman(target, value.toman) : target;
  const name = `${coin?.symbol ?? ''} ${label} ${spokenTarget}`;
  // When this comes out empty, the second line is left out and no value text is given to the
  // screen reader.
  const createdAt = formatDateTime(item.created_at, language);

  const createdLabel = value.created_time.trim();
  // On a screen 360 wide, BESIDE_COIN is 360 - 100 = 260, which leaves 168 for the lines beside a
  // coin column of 92.
  const linesWidth = BESIDE_COIN - getCoinWidth(fontSize);
  // Label and time are measured as one string, so both get the same size.
  const timeSize = fitSize(createdLabel + createdAt, linesWidth, [10, 9, 8], fontStep);

  return (
    <View style={[rowStyles.row, { borderColor: color.COLOR_BORDER_200 }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        aria-valuetext={createdAt && `${createdLabel} ${createdAt}`}
        onPress={onPress}
        style={({ pressed }) => [rowStyles.alarm, { opacity: pressed ? 0.65 : 1 }]}
      >
        <View style={[rowStyles.coin, { width: getCoinWidth(fontSize) }]}>
          <RemoteImage source={coin?.logo} placeholder={<View />} style={styles.logo} />
          <Text weight="500" numberOfLines={1} style={[styles.symbol, { color: color.COLOR_TEXT_500 }]}>
            {coin?.symbol}
          </Text>
        </View>
        <View style={[rowStyles.lines, direction.column]}>
          <View style={[styles.line, styles.wrapped, direction.row]}>
            <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_300 }}>
              {label}
            </Text>
            <Text
              size={12}
              weight="500"
              numberOfLines={1}
              toman={metric === 'price_irt'}
              style={[styles.target, { color: isPercent ? trendColor : color.COLOR_TEXT_500 }]}
            >
              {target}
            </Text>
            {isPercent && <Arrow width={14} height={14} stroke={trendColor} />}
          </View>
          {createdAt ? (
            <View style={[styles.line, direction.row]}>
              <Text size={timeSize} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
                {createdLabel}
              </Text>
              <Text size={timeSize} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
                {createdAt}
              </Text>
            </View>
          ) : null}
        </View>
      </Pressable>
      <AppSwitch value={item.status === 'enabled'} accessibilityLabel={name} onValueChange={onSwitch} />
    </View>
  );
};

/**
 * Symbol and target may shrink, so a long one is cut at its single line and does not push its
 * neighbours out.
 */
const styles = StyleSheet.create({
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 },
  symbol: { flexShrink: 1 },
  line: { maxWidth: '100%', alignItems: 'center', gap: 4 },
  // a long target goes below its label
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  target: { flexShrink: 1 },
});
