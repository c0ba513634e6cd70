import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { hubSiteUrl } from '@/data/requests/addresses';
import { HubAvatar, useOpenAuthor } from '@/features/hub';
import { selectedState } from '@/platform/selectedState';
import { NativeHtml } from '@/ui/html/NativeHtml';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import type { HubComment } from '../models';

const SIDE = 20;
const AVATAR = 32;

type Props = {
  comment: HubComment;
  onLike: (comment: HubComment) => void;
  onReply: (comment: HubComment) => void;
  onReport: (comment: HubComment) => void;
};

/** A comment, read from right to left in both languages. */
export const CommentItem = ({ comment, onLike, onReply, onReport }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { width } = useWindowDimensions();
  const scale = useSharedValue(1);
  const { author, isLiked, likes } = comment;
  const openAuthor = useOpenAuthor(author);
  const name = author.name || author.username;
  const age = getAge(comment.createdAt, 'fa', useNow());
  const beat = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const like = () => {
    scale.set(withSequence(withTiming(1.5, { duration: 150 }), withTiming(1, { duration: 150 })));
    onLike(comment);
  };

  return (
    <View style={[styles.item, { borderColor: color.COLOR_BORDER_100 }]}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole={openAuthor && 'button'}
          accessibilityLabel={`${name}, ${age}`}
          disabled={!openAuthor}
          onPress={openAuthor}
          hitSlop={6}
          style={({ pressed }) => [styles.author, pressed && styles.pressed]}
        >
          <HubAvatar address={author.avatar} size={AVATAR} />
          <Text weight="bold" numberOfLines={1} style={[styles.name, { color: color.COLOR_TEXT_500 }]}>
            {name}
          </Text>
        </Pressable>
        <Text aria-hidden size={12} style={{ color: color.COLOR_TEXT_200 }}>
          {age}
        </Text>
      </View>
      <NativeHtml
        html={comment.html}
        variant="compact"
        side="rtl"
        width={width - 2 * SIDE}
        baseUrl={`${hubSiteUrl}/`}
      />
      <View style={styles.actions}>
        <Pressable accessibilityRole="button" hitSlop={6} onPress={() => onReply(comment)} style={styles.action}>
          <Icons.Reply width={16} height={16} stroke={color.COLOR_PRIMARY} />
          <Text size={12} weight="600" style={{ color: color.COLOR_PRIMARY }}>
            {value.replys_comment}
          </Text>
        </Pressable>
        <View style={styles.space} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${value.profile_likes} ${likes}`}
          {...selectedState(isLiked)}
          hitSlop={6}
          onPress={like}
          style={styles.action}
        >
          <Animated.View style={beat}>
            <Icons.Like
              width={16}
              height={16}
              stroke={isLiked ? color.COLOR_RED_PRIMARY : color.COLOR_TEXT_300}
              fill={isLiked ? color.COLOR_RED_PRIMARY : 'none'}
            />
          </Animated.View>
          <Text size={12} style={{ color: color.COLOR_TEXT_300 }}>
            {writeDigits(likes, 'fa')}
          </Text>
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.report_comment_title}
          hitSlop={6}
          onPress={() => onReport(comment)}
          style={styles.action}
        >
          <Icons.Report width={16} height={16} stroke={color.COLOR_TEXT_300} />
        </Pressable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  item: { paddingTop: 14, borderBottomWidth: 1 },
  header: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  author: { flex: 1, minHeight: 36, flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
  actions: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  action: {
    minWidth: 32,
    height: 40,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  space: { flex: 1 },
});
