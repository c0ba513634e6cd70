import { Pressable } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

export const CoinPairsRetry = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => ({ minHeight: 64, justifyContent: 'center', opacity: pressed || disabled ? 0.5 : 1 })}
    >
      <Text size={13} weight="500" style={{ color: color.COLOR_PRIMARY, textAlign: 'center', lineHeight: 22 }}>
        {`${value.coin_pairs_error} · ${value.try_again}`}
      </Text>
    </Pressable>
  );
};
