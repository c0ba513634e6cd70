import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatDate } from '@/core/dates/dates';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';
import { ConfirmModeSheet } from '@/ui/sheets/ConfirmModeSheet';
import { SheetText } from '@/ui/sheets/SheetText';
import { Text } from '@/ui/text/Text';

import type { PublicProfileData } from '../models';
import { Avatar, type HeroImageData } from './Avatar';
import { FollowButton } from './FollowButton';

const SummaryCard = ({ title, data }: { title: string; data?: number }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const formatter = getNumberFormatter({ language, template: 'number', precision: 'medium' });
  const figure = data === undefined ? '—' : formatter.toPlainString(data);
  return (
    <View
      accessible
      accessibilityLabel={`${title} ${figure}`}
      style={[styles.counter, { backgroundColor: color.COLOR_SURFACE_200 }]}
    >
      <Text size={16} weight="bold" numberOfLines={1} adjustsFontSizeToFit style={{ color: color.COLOR_TEXT_500 }}>
        {figure}
      </Text>
      <Text size={11} numberOfLines={1} style={{ color: color.COLOR_TEXT_300 }}>
        {title}
      </Text>
    </View>
  );
};

const ProfileHeaderSkeleton = () => {
  const direction = useDirection();
  return (
    <View style={styles.card}>
      <View style={[styles.row, direction.row]}>
        <Skeleton width={68} height={68} borderRadius={34} />
        <View style={[styles.names, direction.column]}>
          <Skeleton width={120} height={16} />
          <Skeleton width={80} height={11} />
        </View>
        <Skeleton width={104} height={36} borderRadius={8} />
      </View>
      <View style={[styles.counters, direction.row]}>
        {[1, 2, 3, 4].map((card) => (
          <Skeleton key={card} height={58} borderRadius={8} style={styles.counter} />
        ))}
      </View>
    </View>
  );
};

type Props = {
  profile?: PublicProfileData;
  /** Stands in for a name that nobody sent. */
  fallbackName: string;
  loading: boolean;
  followPending: boolean;
  /** Or ends that. */
  onFollow: (isFollowed: boolean) => void;
  onOpenAvatar: (data: HeroImageData) => void;
};

/** Who somebody is: picture, name, figures, and the way to follow them. */
export const ProfileHeader = ({ profile, fallbackName, loading, followPending, onFollow, onOpenAvatar }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const [asksToUnfollow, setAsksToUnfollow] = useState(false);
  if (loading && !profile) return <ProfileHeaderSkeleton />;

  const name = profile?.name || fallbackName || '—';
  const joined = formatDate(profile?.registeredAt, language);
  const unfollow = () => {
    setAsksToUnfollow(false);
    onFollow(false);
  };
  return (
    <View style={styles.card}>
      <View style={[styles.row, direction.row]}>
        <Avatar address={profile?.avatar} name={name} onOpen={onOpenAvatar} />
        <View style={[styles.names, direction.column]}>
          <Text
            accessibilityRole="header"
            size={16}
            weight="bold"
            numberOfLines={2}
            style={[direction.align, { color: color.COLOR_TEXT_500 }]}
          >
            {name}
          </Text>
          {joined ? (
            <Text size={12} style={[direction.align, { color: color.COLOR_TEXT_300 }]}>
              {`${value.profile_joined}: ${joined}`}
            </Text>
          ) : null}
        </View>
        {profile?.canFollow && (
          <FollowButton
            isFollowed={profile.isFollowed}
            isPending={followPending}
            onPress={() => (profile.isFollowed ? setAsksToUnfollow(true) : onFollow(true))}
          />
        )}
      </View>
      <View style={[styles.counters, direction.row]}>
        <SummaryCard title={value.profile_followers} data={profile?.followers} />
        <SummaryCard title={value.profile_likes} data={profile?.likes} />
        <SummaryCard title={value.profile_score} data={profile?.score} />
        <SummaryCard title={value.profile_posts} data={profile?.posts} />
      </View>
      <ConfirmModeSheet
        isVisible={asksToUnfollow}
        title={value.unfollow_title}
        customDescription={<SheetText>{`${name}\n${value.unfollow_description}`}</SheetText>}
        stateBtns="equal"
        destructive
        cancelTitle={value.cancel}
        confirmTitle={value.unfollow_title}
        onCancel={() => setAsksToUnfollow(false)}
        onConfirm={unfollow}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 16, paddingHorizontal: 20, paddingTop: 14, paddingBottom: 16 },
  row: { alignItems: 'center', gap: 12 },
  names: { flex: 1, minWidth: 0, gap: 4 },
  counters: { gap: 8 },
  counter: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderRadius: 8,
  },
});
