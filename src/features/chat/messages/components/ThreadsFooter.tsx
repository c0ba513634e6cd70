/*
 * Draws the bottom of a thread's box: one button that loads replies or closes the thread, or a
 * bare space when there is nothing to offer. What it does is decided beforehand by
 * `getThreadFooter`; here that result is turned into a title, an arrow and one of two callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import { chatTexts } from '../../texts';
import type { getThreadFooter } from '../threadFooter';

/**
 * Taken from the function's result, so a change there shows up here as a type error.
 */
type Footer = ReturnType<typeof getThreadFooter>;

/**
 * A single reply gets texts without a number. Otherwise, with `rest` at 5, the title is a 5
 * written for 'fa' and then the words for more replies.
 */
const getTitle = ({ action, isOnly, rest }: NonNullable<Footer>) => {
  if (action === 'close') return isOnly ? chatTexts.closeReply : chatTexts.closeReplies;
  return isOnly ? chatTexts.showReply : `${formatLocalNumber(rest, 'fa')} ${chatTexts.moreReplies}`;
};

type Props = { footer: Footer; isLoading: boolean; onOpen: () => void; onClose: () => void };

export const ThreadsFooter = ({ footer, isLoading, onOpen, onClose }: Props) => {
  const { color } = useTheme();
  // Keeps 8 of space under the last reply where the button would have stood.
  if (!footer) return <View style={styles.end} />;
  const isOpening = footer.action === 'open';
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isLoading}
      onPress={isOpening ? onOpen : onClose}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {isLoading ? (
        <LogoLoader size={16} />
      ) : (
        <Icons.Down
          width={16}
          height={16}
          stroke={color.COLOR_PRIMARY}
          strokeWidth={1.5}
          style={!isOpening && styles.up}
        />
      )}
      <Text size={12} weight="500" style={{ color: color.COLOR_PRIMARY }}>
        {getTitle(footer)}
      </Text>
    </Pressable>
  );
};

/**
 * There is one drawing of the arrow; turning it by 180 degrees makes it point up for closing.
 */
const styles = StyleSheet.create({
  button: { height: 44, flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  up: { transform: [{ rotate: '180deg' }] },
  pressed: { opacity: 0.6 },
  end: { height: 8 },
});
