import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { checkJwtIsExist } from '@/core/utils/account';
import { Icons } from '@/ui/icons/Icons';
import type { Navigation } from '@/ui/navigation/routes';
import { Text } from '@/ui/text/Text';

import { useFollow } from '../../following/useFollow';
import { hubTexts } from '../../texts';
import type { HubAuthor } from '../models';

/** Offers to follow an author; gone once they are followed. */
export const FollowingBtn = ({ author }: { author: HubAuthor }) => {
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  const { mutate: follow } = useFollow();
  const { username, canFollow, isFollowed } = author;
  if (!username || !canFollow || isFollowed !== false) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${hubTexts.follow} ${author.name || username}`}
      hitSlop={6}
      onPress={() => (checkJwtIsExist() ? follow({ username, isFollowed: true }) : navigation.navigate('Login'))}
      style={({ pressed }) => [styles.button, { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
    >
      <Icons.Add width={16} height={16} stroke={color.COLOR_ON_PRIMARY} strokeWidth={1.5} />
      <Text size={12} weight="500" style={{ color: color.COLOR_ON_PRIMARY }}>
        {hubTexts.follow}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 16,
    borderRadius: 8,
  },
});
