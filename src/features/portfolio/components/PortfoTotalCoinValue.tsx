/*
 * Looks up a coin among a portfolio's assets and shows how much of it is held, in dollars, Toman
 * or the coin's own unit. The segment index picks the field and its formatter, and a tap hands the
 * unformatted amount to onSelect. Nothing is drawn when the coin is not among the assets, while a
 * held coin with an unknown figure shows a dash and cannot be tapped.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { toPlainDecimal } from '@/core/numbers/eNotation';
import { defaultFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

type Figure = string | number | null;
type Holding = { asset_id: string | number; value_usd?: Figure; value_irt?: Figure; amount?: Figure };

type Props = {
  portfolio?: { assets?: Holding[] };
  coin: { id: string | number; symbol: string };
  /** 0 USD, 1 Toman, 2 the coin's own unit. */
  indexSegmentAmount: number;
  /** Gets the held figure as plain decimal text. */
  onSelect: (amount: string) => void;
};

/**
 * The order is tied to indexSegmentAmount, and the rendering below also tests for 1 and 2
 * directly, so moving an entry means changing those tests too.
 */
const units = [
  { key: 'value_usd', formatter: defaultFormatters.usd },
  { key: 'value_irt', formatter: defaultFormatters.toman },
  { key: 'amount', formatter: defaultFormatters.number },
] as const;

/** What a portfolio holds of a coin; a tap takes it over into the amount. */
export const PortfoTotalCoinValue = ({ portfolio, coin, indexSegmentAmount, onSelect }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  // Ids may be text on one side and a number on the other; after conversion '12' matches 12.
  const holding = portfolio?.assets?.find((asset) => Number(asset.asset_id) === Number(coin.id));
  if (!holding) return null;

  const unit = units[indexSegmentAmount];
  // An index outside the list leaves this undefined, which ends in the dash.
  const held = unit && holding[unit.key];
  // A held 0 is a known figure and stays tappable, which a plain truth test would prevent.
  const isKnown = held !== undefined && held !== null;
  const figure = toPlainDecimal(held ?? 0);
  // The sign lives on in the colour alone: -0.5 is shown and passed on as 0.5, in
  // COLOR_RED_PRIMARY.
  const amount = figure.replace('-', '');
  const figureColor = Number(figure) < 0 ? color.COLOR_RED_PRIMARY : color.COLOR_PRIMARY;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!isKnown}
      onPress={() => onSelect(amount)}
      style={({ pressed }) => [styles.line, { ...direction.row, opacity: pressed ? 0.6 : 1 }]}
    >
      <Text size={12} weight="400" style={{ color: color.COLOR_TEXT_300 }}>
        {value.total_asset_title}
      </Text>
      <Text size={12} weight="600" toman={indexSegmentAmount === 1} style={{ color: figureColor }}>
        {isKnown ? (unit?.formatter ?? defaultFormatters.number).toPlainString(amount) : '—'}
      </Text>
      {indexSegmentAmount === 2 && (
        <Text size={12} weight="400" style={{ color: figureColor }}>
          {coin.symbol}
        </Text>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  line: { width: '100%', minHeight: 44, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
