/*
 * Draws the line above a message or reply: the author's picture, name and age, then a coin logo
 * when there is a coin, and at the far end either pictures of participants or the options button.
 * It holds no state of its own. Data comes in as props, while presses go out by three ways: to the
 * author through `useOpenAuthor`, to the coin through the navigation, and to the caller through
 * `onPressOptions`. The row runs in reverse, so the children are written from the author's end
 * towards the options.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useTheme } from '@/core/theme/theme';
import { newImageURL } from '@/data/requests/addresses';
import { HubAvatar, useOpenAuthor } from '@/features/hub';
import { Icons } from '@/ui/icons/Icons';
import { CoinLogo } from '@/ui/images/CoinLogo';
import type { Navigation } from '@/ui/navigation/routes';
import { Text } from '@/ui/text/Text';

import { chatTexts } from '../../texts';
import type { ChatAuthor, ChatMessage } from '../models';

/**
 * Picked from the message type so that the two cannot drift apart. A reply leaves `coinId` out and
 * gets no logo.
 */
type Props = Pick<ChatMessage, 'author' | 'createdAt' | 'coinId'> & {
  /** The diameter of the author's picture. */
  size: number;
  /** More than two of them stand in place of the options. */
  participants?: ChatAuthor[];
  /**
   * Out of reach while more than two participants are shown, because their pictures take the
   * button's place.
   */
  onPressOptions: () => void;
};

/**
 * The author's press area grows by half of what the picture lacks, on all sides: size 32 gives (44
 * - 32) / 2 = 6, size 26 gives 9.
 */
const SMALLEST_TOUCH = 44;

/** Who wrote, and when. */
export const ChatItemHeader = ({ author, createdAt, coinId, size, participants = [], onPressOptions }: Props) => {
  // Used to push, not to navigate, so a coin opens on a new screen even when another coin's screen
  // is already on the stack.
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  // May be undefined; the author part then loses its button role and is disabled, but still shows
  // who wrote.
  const openAuthor = useOpenAuthor(author);
  // `useNow` is a hook called within the markup, so it has to stay outside the conditional
  // branches. Of three participants the first gets zIndex 3 and the last 1, so earlier pictures
  // lie on top; size - 4 plus a padding of 2 on both sides makes `size` again.
  return (
    <View style={[styles.row, { minHeight: size }]}>
      <Pressable
        accessibilityRole={openAuthor && 'button'}
        disabled={!openAuthor}
        onPress={openAuthor}
        hitSlop={(SMALLEST_TOUCH - size) / 2}
        style={({ pressed }) => [styles.author, pressed && styles.pressed]}
      >
        <HubAvatar address={author?.avatar} size={size} />
        <Text size={13} weight="700" numberOfLines={1} style={[styles.name, { color: color.COLOR_TEXT_400 }]}>
          {author?.name || author?.username}
        </Text>
        <Text size={11} numberOfLines={1} style={{ color: color.COLOR_TEXT_200, flexShrink: 0 }}>
          {getAge(createdAt, 'fa', useNow())}
        </Text>
      </Pressable>
      {coinId ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={chatTexts.openCoin}
          onPress={() => navigation.dispatch(StackActions.push('CoinDetail', { idOrSlug: coinId }))}
          hitSlop={12}
        >
          <CoinLogo logo={`${newImageURL}/${coinId}/64x64.png`} size={20} />
        </Pressable>
      ) : null}
      <View style={styles.space} />
      {participants.length > 2 ? (
        <View style={styles.participants}>
          {participants.map(({ avatar }, place) => (
            <View
              key={place}
              style={[
                styles.participant,
                { zIndex: participants.length - place, backgroundColor: color.COLOR_SURFACE_100 },
              ]}
            >
              <HubAvatar address={avatar} size={size - 4} />
            </View>
          ))}
        </View>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={chatTexts.moreOptions}
          onPress={onPressOptions}
          hitSlop={12}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Icons.Options width={20} height={20} stroke={color.COLOR_TEXT_200} />
        </Pressable>
      )}
    </View>
  );
};

/**
 * A long name is cut before the age is, since the name may shrink and the age may not. The
 * negative margin makes the participants' pictures overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  author: { flexDirection: 'row-reverse', alignItems: 'center', flexShrink: 1, gap: 8 },
  name: { flexShrink: 1, textAlign: 'right' },
  space: { flex: 1 },
  participants: { flexDirection: 'row' },
  participant: { padding: 2, marginRight: -10, borderRadius: 20 },
  pressed: { opacity: 0.6 },
});
