/*
 * Draws the row under a message or reply: a button to add a reaction, a button to answer, and a
 * chip with picture and count for each kind of reaction it has. The reactions are read from the
 * message and nothing is kept here, so a press shows once a changed message comes in. Presses go
 * to the actions of `useRowActions`: a chip reacts at once with its own emoji, while the add
 * button first asks for a choice at the point that was touched.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { chatTexts } from '../../texts';
import { useRowActions } from '../rowActions';
import type { ReactionTarget } from '../useReactToChatMessage';
import { getReactionImageItem } from './reactionImage';

/** One message has no more kinds of reactions than that. */
const MOST_REACTIONS = 4;

/**
 * `replyTo` is not used for drawing; it travels with the message to both reaction actions. Leaving
 * `onAnswer` out removes the answer button.
 */
type Props = ReactionTarget & {
  /** Replies cannot be answered. */
  onAnswer?: () => void;
};

/** The reactions to a message, and the buttons to react and to answer. */
export const ChatItemToolbar = ({ message, replyTo, onAnswer }: Props) => {
  const { color } = useTheme();
  // `chooseReaction` gets the target and a point and leaves the choice to others; `react` already
  // knows the emoji.
  const { react, chooseReaction } = useRowActions();
  // With four kinds the add button goes away, but the four chips stay pressable, so one can still
  // join a reaction that is there.
  const { reactions } = message;
  // `pageX` and `pageY` count from the root of the screen, not from the button, as a picker drawn
  // over the whole window needs. A kind without a text is read out by its raw name, and one
  // without a drawing still shows its count. `emoji` is the key, so a message must not list the
  // same kind twice.
  return (
    <View style={styles.row}>
      {reactions.length < MOST_REACTIONS && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={chatTexts.addReaction}
          hitSlop={6}
          onPress={({ nativeEvent: { pageX, pageY } }) => chooseReaction({ message, replyTo }, { x: pageX, y: pageY })}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Icons.AddReaction width={18} height={18} stroke={color.COLOR_TEXT_200} />
        </Pressable>
      )}
      {onAnswer && (
        <Pressable
          accessibilityRole="button"
          hitSlop={6}
          onPress={onAnswer}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Icons.Comment width={16} height={16} stroke={color.COLOR_TEXT_200} />
          <Text size={12} weight="500" style={{ color: color.COLOR_TEXT_200 }}>
            {chatTexts.answer}
          </Text>
        </Pressable>
      )}
      {reactions.map(({ emoji, count, reacted }) => (
        <Pressable
          key={emoji}
          accessibilityRole="button"
          accessibilityLabel={`${chatTexts.reactions[emoji] ?? emoji} ${formatLocalNumber(count, 'fa')}`}
          {...selectedState(reacted)}
          hitSlop={{ top: 9, bottom: 9 }}
          onPress={() => react({ message, replyTo }, emoji)}
          style={({ pressed }) => [
            styles.reaction,
            {
              borderColor: reacted ? color.COLOR_PRIMARY : color.COLOR_SURFACE_200,
              backgroundColor: reacted ? color.COLOR_PRIMARY_LIGHT : color.COLOR_SURFACE_200,
            },
            pressed && styles.pressed,
          ]}
        >
          {getReactionImageItem({ size: 16, status: emoji })}
          <Text size={12} style={{ color: reacted ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }}>
            {formatLocalNumber(count, 'fa')}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

/**
 * The chip's height of 26 and its `hitSlop` of 9 above and below make 44 to touch; the buttons
 * reach the same with 32 + 6 + 6. The chip has a border in both states, so selecting it changes
 * colours and not its size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  button: { height: 32, flexDirection: 'row-reverse', alignItems: 'center', gap: 5, paddingHorizontal: 4 },
  reaction: {
    minWidth: 45,
    height: 26,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 13,
  },
  pressed: { opacity: 0.6 },
});
