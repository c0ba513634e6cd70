/*
 * Shows a title with a formatted price and, if there is one, its change in percent. The same
 * figures go into one spoken label, so what is seen and what is read aloud are built from the same
 * values. While the price is pending, a loader takes the place of the figures, and the label holds
 * the title alone.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { createFormatters, defaultFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import { saySign } from '@/core/numbers/saySign';
import { spellToman } from '@/core/numbers/toman';
import { useTheme } from '@/core/theme/theme';
import type { Numeric } from '@/data/coins/numeric';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  /** Null: not known. */
  price: Numeric | null;
  /** Dollars; without a currency a plain number. */
  currency?: boolean;
  /** Toman, with Persian digits. */
  farsiNum?: boolean;
  /**
   * Hides the figures even when a price is passed along.
   */
  pending?: boolean;
  /** The gain or loss that belongs to the price. */
  percentage?: number;
};

/**
 * Takes the whole props for its two flags. farsiNum is tested first, so it wins over currency when
 * both are set.
 */
const format = (price: Numeric, { currency, farsiNum }: Props) => {
  if (farsiNum) return defaultFormatters.toman.toPlainString(price);
  return defaultFormatters[currency ? 'usd' : 'number'].toPlainString(price);
};

/**
 * Made once for the module and in English, whatever language the app is in.
 */
const { percent } = createFormatters({ language: 'en' });

/** One figure with its name. */
export const CalculateBoard = (props: Props) => {
  const { title, price, farsiNum, pending } = props;
  // A missing percentage counts as 0. Neither that nor a change that rounds to 0 is drawn, so a
  // price without a gain or loss stands alone.
  const percentage = roundChange(props.percentage ?? 0);
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  // Only null becomes a dash; a price of 0 is known and gets formatted. The dash also goes without
  // the Toman mark and in a paler colour.
  const figure = price === null ? '—' : format(price, props);
  // The sign is taken off here: a change of -5 is written like one of 5. On the screen the colour
  // tells them apart, in the label saySign does, which is why it needs the signed percentage too.
  const change = percentage ? percent.toPlainString(Math.abs(percentage)) : undefined;
  // These are words for the screen reader only. An undefined or empty entry is filtered out before
  // the label is joined.
  const figures = [farsiNum ? spellToman(figure, value.toman) : figure, saySign(change, percentage)];
  return (
    <ReadAsOne
      accessibilityLabel={[title, ...(pending ? [] : figures)].filter(Boolean).join(' ')}
      style={[styles.row, direction.row]}
    >
      <Text
        size={13}
        weight="400"
        numberOfLines={1}
        style={[styles.title, { color: color.COLOR_TEXT_200, ...direction.align }]}
      >
        {title}
      </Text>
      {pending ? (
        <LogoLoader size={20} />
      ) : (
        <View style={styles.value}>
          <Text
            weight="600"
            size={15}
            numberOfLines={1}
            selectable
            toman={farsiNum && price !== null}
            style={{ color: price === null ? color.COLOR_TEXT_200 : color.COLOR_TEXT_500, flexShrink: 1 }}
          >
            {figure}
          </Text>
          {percentage ? (
            <Text size={12} style={{ color: percentage > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN }}>
              {change}
            </Text>
          ) : null}
        </View>
      )}
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({
  row: { height: 50, alignItems: 'center', justifyContent: 'space-between', gap: 12, paddingHorizontal: 14 },
  value: { flexShrink: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 0 },
});
