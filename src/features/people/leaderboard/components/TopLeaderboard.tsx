import { Pressable, StyleSheet, View } from 'react-native';

import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

import type { LeaderboardUser } from '../models';
import { formatScore } from '../score';

type Props = { rank: 1 | 2 | 3; item?: LeaderboardUser; onPress?: () => void };

/** One of the three best, on the podium. */
export const TopLeaderboard = ({ rank, item, onPress }: Props) => {
  const { color } = useTheme();
  const size = rank === 1 ? 72 : 58;
  const ink = color.COLOR_ON_PRIMARY;
  const place = writeDigits(rank, 'fa');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${place} ${item?.name ?? ''}`}
      aria-valuetext={item?.score === undefined ? undefined : formatScore(item.score)}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.column, { opacity: pressed ? 0.7 : 1 }]}
    >
      {rank === 1 && <Icons.FirstCrown width={24} height={24} stroke={ink} />}
      <View style={[styles.ring, { borderColor: ink, borderRadius: size }]}>
        {item?.avatar ? (
          <RemoteImage source={item.avatar} style={{ width: size, height: size, borderRadius: size / 2 }} />
        ) : (
          <View
            style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color.COLOR_PRIMARY_LIGHT }}
          />
        )}
      </View>
      <View style={[styles.badge, { backgroundColor: ink }]}>
        <Text size={13} weight="700" fontScale={false} style={{ color: color.COLOR_PRIMARY }}>
          {place}
        </Text>
      </View>
      <View style={styles.texts}>
        {item ? (
          <Text size={13} weight="700" numberOfLines={2} style={[styles.name, { color: ink }]}>
            {item.name}
          </Text>
        ) : (
          <Skeleton width={70} height={12} />
        )}
        {item?.score !== undefined && (
          <Text size={12} weight="500" numberOfLines={1} style={{ color: ink }}>
            {formatScore(item.score)}
          </Text>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  ring: { borderWidth: 3 },
  badge: {
    minWidth: 24,
    height: 24,
    marginTop: -12,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 12,
  },
  texts: { height: 68, alignItems: 'center', gap: 2, paddingTop: 6, paddingHorizontal: 2 },
  name: { textAlign: 'center', lineHeight: 20 },
});
