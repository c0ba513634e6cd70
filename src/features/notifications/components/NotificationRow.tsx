import { Pressable, StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { NotificationItem } from '../models';
import { keepSigns, notificationText } from '../text';
import { NotificationPicture } from './NotificationPicture';

type Props = {
  item: NotificationItem;
  onPress: (item: NotificationItem) => void;
};

export const NotificationRow = ({ item, onPress }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const isUnread = !item.readAt;
  const { title, body } = notificationText(item, language);
  const age = getAge(item.createdAt, language, useNow());

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={listWords([title, isUnread && value.notifications_copy.unread], language)}
      aria-valuetext={listWords([body, age], language)}
      onPress={() => onPress(item)}
      style={({ pressed }) => [styles.row, direction.row, pressed && { opacity: 0.6 }]}
    >
      <NotificationPicture item={item} />
      <View style={styles.texts}>
        <WrittenText size={14} weight={isUnread ? 'bold' : 'regular'} style={{ color: color.COLOR_TEXT_400 }}>
          {title}
        </WrittenText>
        {body ? (
          <WrittenText size={12} style={[styles.body, { color: color.COLOR_TEXT_300 }]}>
            {keepSigns(keepLastWords(body))}
          </WrittenText>
        ) : null}
        {age ? (
          <Text size={11} style={[direction.text, { color: color.COLOR_TEXT_200 }]}>
            {age}
          </Text>
        ) : null}
      </View>
      <View style={[styles.dot, isUnread && { backgroundColor: color.COLOR_PRIMARY }]} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  body: { lineHeight: 20 },
  dot: { width: 7, height: 7, borderRadius: 3.5 },
});
