import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

type Props = { pending: boolean; onPress: () => unknown };

/** Adds the picked assets to the watchlist. */
export const AddCoinsBar = ({ pending, onPress }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const press = useSinglePress(onPress, pending);
  return (
    <View style={[styles.bar, { borderTopColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_100 }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.add_coin_watchlist}
        aria-busy={pending}
        disabled={pending}
        onPress={() => void press()}
        style={({ pressed }) => [
          styles.button,
          {
            ...direction.row,
            backgroundColor: color.COLOR_PRIMARY,
            opacity: pressed ? 0.8 : 1,
          },
        ]}
      >
        {pending ? (
          <LogoLoader size={20} color={color.COLOR_ON_PRIMARY} />
        ) : (
          <>
            <Icons.Add width={20} height={20} stroke={color.COLOR_ON_PRIMARY} />
            <Text size={16} style={{ color: color.COLOR_ON_PRIMARY }}>
              {value.add_coin_watchlist}
            </Text>
          </>
        )}
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 70,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderTopWidth: 1,
  },
  button: { height: 45, gap: 5, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
