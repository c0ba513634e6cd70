import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { HubAuthor, HubTopic } from '../models';
import { useOpenAuthor } from '../useOpenRow';
import { HubAvatar } from './HubAvatar';

type CardProps = {
  header?: ReactNode;
  /** A press anywhere below the header. */
  onPress?: () => void;
  /** What a screen reader says first; then come the words of the row, the note and the counts. */
  label: string;
  row: Pick<HubTopic, 'title' | 'excerpt'> & Partial<Pick<HubTopic, 'views' | 'likes' | 'replies'>>;
  note?: string;
  children: ReactNode;
};

/** The frame of a row. Its header has presses of its own. */
export const HubCard = ({ header, onPress, label, row, note, children }: CardProps) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const say = (name: string, count?: number) => count && `${name} ${formatLocalNumber(count, language)}`;
  const rest = [
    row.title && row.excerpt,
    note,
    say(value.topic_views, row.views),
    say(value.profile_likes, row.likes),
    say(value.replys_comment, row.replies),
  ];
  return (
    <View style={[styles.card, { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 }]}>
      {header}
      <Pressable
        accessibilityRole={onPress && 'button'}
        accessibilityLabel={label}
        aria-valuetext={rest.filter(Boolean).join('، ')}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.body, !header && styles.top, pressed && { opacity: 0.6 }]}
      >
        {children}
      </Pressable>
    </View>
  );
};

type HeaderProps = {
  author: HubAuthor;
  createdAt: string;
  /** At the other end. */
  children?: ReactNode;
};

/** Who wrote it and when; leads to their profile. */
export const AuthorHeader = ({ author, createdAt, children }: HeaderProps) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  const openAuthor = useOpenAuthor(author);
  const name = author.name || author.username;
  const age = getAge(createdAt, language, useNow());
  return (
    <View style={[styles.header, direction.row]}>
      <Pressable
        accessibilityRole={openAuthor && 'button'}
        accessibilityLabel={name}
        aria-valuetext={age}
        disabled={!openAuthor}
        onPress={openAuthor}
        style={({ pressed }) => [styles.author, direction.row, pressed && { opacity: 0.6 }]}
      >
        <HubAvatar address={author.avatar} size={34} />
        <View style={styles.names}>
          <WrittenText size={13} weight="700" numberOfLines={1} style={{ color: color.COLOR_TEXT_500 }}>
            {name}
          </WrittenText>
          {age ? (
            <Text size={11} numberOfLines={1} style={[direction.text, { color: color.COLOR_TEXT_200 }]}>
              {age}
            </Text>
          ) : null}
        </View>
      </Pressable>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginBottom: 12, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  // what stands beside the author goes below them where both have no room
  header: { flexWrap: 'wrap', alignItems: 'center', columnGap: 8, paddingHorizontal: 12, paddingTop: 6 },
  author: { flexGrow: 1, flexShrink: 1, flexBasis: 140, minHeight: 44, alignItems: 'center', gap: 8 },
  names: { flex: 1 },
  body: { gap: 10, paddingHorizontal: 12, paddingTop: 4, paddingBottom: 12 },
  top: { paddingTop: 12 },
});
