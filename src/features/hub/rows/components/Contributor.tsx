import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { agree } from '@/core/language/agree';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Icons } from '@/ui/icons/Icons';
import type { Navigation } from '@/ui/navigation/routes';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { HubAuthor, HubTopic } from '../models';
import { useOpenAuthor } from '../useOpenRow';
import { FollowingBtn } from './FollowingBtn';
import { HubAvatar } from './HubAvatar';

type Props = {
  author?: HubAuthor;
  standing: NonNullable<HubTopic['standing']>;
};

/** A leading user of the hub, between the posts of a feed. */
export const Contributor = ({ author, standing: { position, score } }: Props) => {
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const openAuthor = useOpenAuthor(author);
  const name = author?.name || author?.username || '';
  const rank = position === undefined ? '—' : formatLocalNumber(position, language);
  const points = `${formatLocalNumber(score, language)} ${agree(score, value.hub_top_user_score)}`;

  return (
    <View style={[styles.card, { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 }]}>
      <View style={[styles.row, direction.row]}>
        <Pressable
          accessibilityRole={openAuthor && 'button'}
          accessibilityLabel={`${name}، ${value.rank} ${rank}`}
          aria-valuetext={points}
          disabled={!openAuthor}
          onPress={openAuthor}
          style={({ pressed }) => [styles.author, direction.row, pressed && { opacity: 0.6 }]}
        >
          <View style={styles.portrait}>
            {position === 1 && <Icons.Crown width={16} height={16} style={styles.crown} />}
            <View style={[styles.ring, { borderColor: color.COLOR_PRIMARY }]}>
              <HubAvatar address={author?.avatar} size={38} />
            </View>
            <View
              style={[styles.badge, { backgroundColor: color.COLOR_PRIMARY, borderColor: color.COLOR_SURFACE_100 }]}
            >
              <Text size={10} weight="700" style={{ color: color.COLOR_ON_PRIMARY }}>
                {rank}
              </Text>
            </View>
          </View>
          <View style={styles.texts}>
            <WrittenText size={14} weight="700" numberOfLines={1} style={{ color: color.COLOR_TEXT_500 }}>
              {name}
            </WrittenText>
            <Text size={11} numberOfLines={1} style={[direction.text, { color: color.COLOR_TEXT_200 }]}>
              {`${value.rank} ${rank} · ${points}`}
            </Text>
          </View>
        </Pressable>
        {author && <FollowingBtn author={author} />}
      </View>
      <Pressable
        accessibilityRole="button"
        hitSlop={3}
        onPress={() => navigation.navigate('Leaderboard')}
        style={({ pressed }) => [
          styles.link,
          direction.row,
          { backgroundColor: color.COLOR_PRIMARY_LIGHT, opacity: pressed ? 0.6 : 1 },
        ]}
      >
        <Icons.Cup width={16} height={16} />
        <Text
          size={12}
          weight="500"
          numberOfLines={1}
          style={[styles.texts, direction.text, { color: color.COLOR_PRIMARY }]}
        >
          {value.hub_view_leaderboard}
        </Text>
        <ForwardChevron color={color.COLOR_PRIMARY} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, marginBottom: 12, borderWidth: 1, borderRadius: 12 },
  row: { alignItems: 'center', gap: 8 },
  author: { flex: 1, alignItems: 'center', gap: 8 },
  portrait: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
  crown: { position: 'absolute', top: -13, zIndex: 1 },
  ring: {
    width: 42,
    height: 42,
    borderRadius: 21,
    borderWidth: 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    bottom: -4,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
  link: { height: 38, alignItems: 'center', gap: 6, paddingHorizontal: 12, borderRadius: 8 },
});
