/*
 * Draws one side of the converter, with the amount on the left and a button for its asset on the
 * right. It keeps no state: the parent passes the amount in and hears of new text and of presses
 * on the button, both with the side they belong to. The amount is also formatted here, but only to
 * find a font size that suits its length.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { GlobalPriceInput } from '@/ui/inputs/GlobalPriceInput';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import { getAmountFontSize } from '../amountFontSize';
import type { Side } from '../useConverter';
import type { CalculatorCoin } from '../useLiveCoin';

/**
 * The asset is optional because it may not be known yet. The button then shows just its arrow and
 * can still be pressed to choose one.
 */
type Props = {
  item?: CalculatorCoin;
  /** Plain decimal text; empty while it can't be worked out. */
  number: string;
  type: Side;
  /** "liveformat" shows what was typed, "number" rounds what was worked out. */
  templete: 'liveformat' | 'number';
  /**
   * The side comes along with the text, so one handler can serve both fields.
   */
  onTextChange: (amount: string, type: Side) => void;
  onClickChangeCoin: (type: Side) => void;
};

/** An amount and the asset it counts in. */
export const CalculateInput = ({ item, number, type, templete, onTextChange, onClickChangeCoin }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const symbol = item?.symbol ?? '';
  // The button is 90 wide whatever it holds. A symbol of 6 or more characters therefore gets
  // smaller text, 9 instead of 12, and a smaller logo, 15 instead of 20, before it is cut off.
  const isLong = symbol.length > 5;
  // The length of the formatted text counts, not that of the raw number: up to 11 characters give
  // size 20, 12 to 14 give 16, and longer ones 13. The template must stay the one that the field
  // gets, or the size would be chosen for another text.
  const shown = getNumberFormatter({ language: 'en', template: templete, precision: 'high' }).toPlainString(number);
  // The placeholder tells the two kinds of empty field apart: "0" where an amount can be typed, a
  // dash where none could be worked out.
  return (
    <View style={styles.row}>
      <View style={styles.amount}>
        <GlobalPriceInput
          accessibilityLabel={`${symbol} ${value.unit}`.trim()}
          value={number}
          onChangeText={(amount) => onTextChange(amount, type)}
          typeValue="coin"
          templete={templete}
          fontSizeInput={getAmountFontSize(shown)}
          heightInput={LayoutConstants.INPUT_HEIGHT}
          textAlign="left"
          multiline={false}
          placeholder={templete === 'liveformat' ? '0' : '—'}
          placeholderTextColor={color.COLOR_TEXT_200}
        />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${value.choose_asset_title} ${symbol}`.trim()}
        onPress={() => onClickChangeCoin(type)}
        style={({ pressed }) => [styles.coin, { opacity: pressed ? 0.6 : 1 }]}
      >
        {item && (
          <>
            <CoinLogo size={isLong ? 15 : 20} logo={item.logo} coinColor={item.color} />
            <Text
              size={isLong ? 9 : 12}
              weight="600"
              numberOfLines={1}
              style={{ color: color.COLOR_TEXT_400, flexShrink: 1 }}
            >
              {symbol}
            </Text>
          </>
        )}
        <Icons.Down width={14} height={14} stroke={color.COLOR_TEXT_200} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 60, flexDirection: 'row', alignItems: 'center' },
  amount: { flex: 1, minWidth: 0, paddingLeft: 4 },
  coin: { width: 90, height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
