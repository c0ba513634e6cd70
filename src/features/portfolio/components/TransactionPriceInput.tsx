import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { GlobalPriceInput } from '@/ui/inputs/GlobalPriceInput';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

type PriceType = 'price' | 'toman';

type Props = {
  ref?: Ref<TextInputInstance>;
  /** Handed back with every change; a "price" is in dollars. Each shows the sign of its currency. */
  type: PriceType;
  /** The amount, plain or grouped: an edit that does not come back in it is not shown. */
  initialValue?: string;
  /** Gets the plain amount. */
  onTextChange: (amount: string, type: PriceType) => void;
  /** The price is on its way: a field that is still empty says so. */
  pending?: boolean;
  placeholder?: string;
  autoFocus?: boolean;
  accessibilityLabel?: string;
};

const FONT_SIZE = 14;
const HEIGHT = 50;

/** A price that may still be loading. */
export const TransactionPriceInput = ({ type, initialValue = '', onTextChange, pending = false, ...props }: Props) => {
  const { color } = useTheme();
  return (
    <View style={[styles.row, { borderColor: color.COLOR_BORDER_200 }]}>
      {pending && !initialValue && (
        <View style={styles.loader}>
          <LogoLoader size={20} />
        </View>
      )}
      {type === 'price' && (
        <Text size={FONT_SIZE} fontScale={false} aria-hidden style={[styles.dollar, { color: color.COLOR_TEXT_400 }]}>
          $
        </Text>
      )}
      <View style={styles.amount}>
        <GlobalPriceInput
          {...props}
          value={initialValue}
          onChangeText={(amount) => onTextChange(amount, type)}
          typeValue={type === 'toman' ? 'toman' : 'usd'}
          fontSizeInput={FONT_SIZE}
          heightInput={HEIGHT - 2}
          textAlign="left"
          multiline={false}
          style={styles.input}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: HEIGHT,
    borderWidth: 1,
    borderRadius: 8,
  },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.5,
    pointerEvents: 'none',
  },
  dollar: { paddingLeft: 10 },
  amount: { flex: 1, minWidth: 0 },
  input: { paddingHorizontal: 4 },
});
