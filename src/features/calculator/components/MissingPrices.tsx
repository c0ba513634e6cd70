/*
 * Shows a short message in place of a missing result and, if the caller passes onRetry, a button
 * beside it that calls it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';

import { getCalculatorTexts } from '../texts';

/** Says why there is no result: there are no prices, or, when they can be asked for again, they did not come. */
export const MissingPrices = ({ onRetry }: { onRetry?: () => void }) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const texts = getCalculatorTexts(language);
  // onRetry decides both the message and the button. Pass it only when a request has failed: with
  // it the text says that the prices did not come, without it that there are none. The hitSlop and
  // the padding make the small words easier to hit.
  return (
    <View style={[styles.row, direction.row]}>
      <LiveText size={12} style={{ color: color.COLOR_TEXT_200, flexShrink: 1 }}>
        {onRetry ? texts.pricesFailed : texts.noPrice}
      </LiveText>
      {onRetry && (
        <Pressable
          accessibilityRole="button"
          onPress={onRetry}
          hitSlop={12}
          style={({ pressed }) => [styles.button, { opacity: pressed ? 0.6 : 1 }]}
        >
          <Text size={12} weight="600" style={{ color: color.COLOR_PRIMARY }}>
            {value.try_again}
          </Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 4 },
  button: { padding: 6 },
});
