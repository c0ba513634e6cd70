import { Pressable, StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

type Props = {
  side: 'bearish' | 'bullish';
  disabled: boolean;
  /** This side's vote is on its way. */
  isSending: boolean;
  onPress: () => Promise<void>;
};

export const VoteButton = ({ side, disabled, isSending, onPress }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const press = useSinglePress(onPress, disabled);
  const isBullish = side === 'bullish';
  const tint = isBullish ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  const ground = isBullish ? color.COLOR_GREEN_LIGHT : color.COLOR_RED_LIGHT;
  const SideIcon = isBullish ? Icons.Asc : Icons.Desc;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={value[side]}
      aria-busy={isSending}
      disabled={disabled}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.button,
        {
          borderColor: `${tint}4D`,
          backgroundColor: ground,
          opacity: pressed ? 0.75 : 1,
        },
      ]}
    >
      {isSending ? (
        <LogoLoader size={20} color={tint} />
      ) : (
        <>
          <SideIcon width={18} height={18} stroke={tint} />
          <Text weight="600" style={{ color: standOut(tint, ground, 4.5, color.COLOR_SURFACE_100) }}>
            {value[side]}
          </Text>
        </>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderRadius: 12,
  },
});
