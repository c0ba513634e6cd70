import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { LogoLoader } from '../loading/LogoLoader';
import { Text } from '../text/Text';
import { TomanSign } from '../text/TomanSign';
import { GROUPING } from './caret';
import { FixedInput } from './FixedInput';
import { inputStyle } from './inputStyle';

type PriceType = 'price' | 'toman';

type Props = {
  ref?: Ref<TextInputInstance>;
  /** Handed back with every change; a "price" is in dollars. Each shows the sign of its currency. */
  type: PriceType;
  /** The text shown: an edit that does not come back in it is not shown. */
  initialValue?: string;
  onTextChange: (text: string, type: PriceType) => void;
  /** The price is on its way. */
  pending?: boolean;
  placeholder?: string;
  autoFocus?: boolean;
  /** Takes no second decimal point. */
  isNumber?: boolean;
  accessibilityLabel?: string;
};

const FONT_SIZE = 14;

const hasTwoPoints = (text: string) => text.split('.').length > 2;

/** A price that may still be loading. */
export const TransactionPriceInput = ({
  type,
  initialValue = '',
  onTextChange,
  pending = false,
  autoFocus = false,
  isNumber = false,
  ...props
}: Props) => {
  const { color } = useTheme();
  return (
    <View style={[styles.row, { borderColor: color.COLOR_BORDER_200 }]}>
      {pending && (
        <View style={styles.loader}>
          <LogoLoader size={20} />
        </View>
      )}
      <View style={styles.amount}>
        {type === 'toman' ? (
          <TomanSign fontSize={FONT_SIZE} color={color.COLOR_TEXT_400} />
        ) : (
          <Text size={FONT_SIZE} fontScale={false} aria-hidden style={{ color: color.COLOR_TEXT_400 }}>
            $
          </Text>
        )}
        <FixedInput
          {...props}
          autoFocus={autoFocus}
          keyboardType="decimal-pad"
          placeholderTextColor={color.COLOR_TEXT_200}
          value={initialValue}
          grouping={GROUPING}
          latinDigits
          onChangeText={(text) => {
            if (!isNumber || !hasTwoPoints(text)) onTextChange(text, type);
          }}
          style={[styles.input, { color: color.COLOR_TEXT_400 }]}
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
    height: 50,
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
  amount: { flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: 0, paddingLeft: 10 },
  input: { ...inputStyle, height: '100%', paddingHorizontal: 4, textAlign: 'left', fontSize: FONT_SIZE },
});
