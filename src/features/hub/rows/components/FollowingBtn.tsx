import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { DOUBLE_TAP_MS } from '@/ui/controls/useSinglePress';
import { Icons } from '@/ui/icons/Icons';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { Text } from '@/ui/text/Text';

import { useFollow } from '../../following/useFollow';
import { hubTexts } from '../../texts';
import type { HubAuthor } from '../models';

/** Offers to follow an author; gone once they are followed. */
export const FollowingBtn = ({ author }: { author: HubAuthor }) => {
  const requireSignIn = useRequireSignIn();
  const { color } = useTheme();
  const { mutate: follow } = useFollow();
  const { username, canFollow, isFollowed } = author;
  const [pressedFor, setPressedFor] = useState('');
  // what takes the button's place would get the second half of a double tap
  const isLeaving = isFollowed === true && pressedFor === username;
  if (!username || !canFollow || (isFollowed !== false && !isLeaving)) return null;

  const press = () => {
    if (!requireSignIn()) return;
    setPressedFor(username);
    setTimeout(() => setPressedFor(''), DOUBLE_TAP_MS);
    follow({ username, isFollowed: true });
  };
  const Mark = isLeaving ? Icons.Accept : Icons.Add;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${hubTexts.follow} ${author.name || username}`}
      hitSlop={6}
      aria-hidden={isLeaving}
      onPress={isLeaving ? undefined : press}
      style={({ pressed }) => [styles.button, { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
    >
      <Mark width={16} height={16} stroke={color.COLOR_ON_PRIMARY} strokeWidth={1.5} />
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
