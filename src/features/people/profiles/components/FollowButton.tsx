import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

type Props = { isFollowed: boolean; isPending: boolean; onPress: () => void };

export const FollowButton = ({ isFollowed, isPending, onPress }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const press = useSinglePress(onPress, isPending);
  const ink = isFollowed ? color.COLOR_TEXT_300 : color.COLOR_ON_PRIMARY;
  const StateIcon = isFollowed ? Icons.Accept : Icons.Add;
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isPending}
      disabled={isPending}
      hitSlop={5}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.button,
        direction.row,
        {
          backgroundColor: isFollowed ? 'transparent' : color.COLOR_PRIMARY,
          borderColor: isFollowed ? color.COLOR_BORDER_200 : color.COLOR_PRIMARY,
          opacity: pressed || isPending ? 0.7 : 1,
        },
      ]}
    >
      {isPending ? <LogoLoader size={14} color={ink} /> : <StateIcon width={14} height={14} stroke={ink} />}
      <Text size={12} weight="500" style={{ color: ink }}>
        {isFollowed ? value.following_state : value.follow_action}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    height: 34,
    minWidth: 104,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
  },
});
