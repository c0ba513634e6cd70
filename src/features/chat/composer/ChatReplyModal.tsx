import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { config } from '@/core/config';
import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useTheme } from '@/core/theme/theme';
import { NativeHtml } from '@/ui/html/NativeHtml';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { chatTexts } from '../texts';
import type { Answered } from './answered';

type Props = { message: Answered; onClose: () => void };

/** Says above the composer which message the next one answers. */
export const ChatReplyModal = ({ message: { author, createdAt, html }, onClose }: Props) => {
  const { color } = useTheme();
  const { width } = useWindowDimensions();
  return (
    <View
      style={[
        styles.banner,
        { borderTopColor: color.PRIMARY_BORDER_COLOR, backgroundColor: color.COLOR_PRIMARY_LIGHT },
      ]}
    >
      <View style={styles.message}>
        <View style={styles.author}>
          <Text size={12} numberOfLines={1} style={[styles.name, { color: color.COLOR_PRIMARY }]}>
            {`${chatTexts.answering} ${author}`}
          </Text>
          <Text size={12} style={{ color: color.COLOR_PRIMARY }}>
            {getAge(createdAt, 'fa', useNow())}
          </Text>
        </View>
        {html ? (
          <View style={styles.text}>
            <NativeHtml
              html={html}
              width={width - 76}
              variant="compact"
              side="rtl"
              fontSize={12}
              baseUrl={`${config.hubHost}/`}
            />
          </View>
        ) : null}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={chatTexts.stopAnswering}
        hitSlop={16}
        onPress={onClose}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Icons.Close width={16} height={16} stroke={color.COLOR_PRIMARY} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderTopWidth: 1,
  },
  message: { flex: 1, gap: 2 },
  author: { flexDirection: 'row-reverse', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, textAlign: 'right' },
  // two lines of a long message are enough to know it
  text: { maxHeight: 44, overflow: 'hidden' },
  pressed: { opacity: 0.6 },
});
