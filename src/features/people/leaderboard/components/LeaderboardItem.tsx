import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { LayoutConstants } from '@/ui/layout/constants';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

import type { LeaderboardUser } from '../models';
import { formatScore } from '../score';

type Props = { item: LeaderboardUser; onPress?: () => void };

export const LeaderboardItem = ({ item, onPress }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        direction.row,
        { borderColor: color.COLOR_BORDER_100, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <Text
        size={12}
        weight="500"
        numberOfLines={1}
        style={[styles.rank, direction.align, { color: color.COLOR_TEXT_200 }]}
      >
        {item.position === undefined ? '—' : `#${writeDigits(item.position, 'fa')}`}
      </Text>
      <CoinLogo size={32} logo={item.avatar} coinColor={color.COLOR_BORDER_100} />
      <Text weight="500" numberOfLines={1} style={[styles.name, direction.align, { color: color.COLOR_TEXT_500 }]}>
        {item.name}
      </Text>
      <Text size={12} weight="500" numberOfLines={1} style={{ color: color.COLOR_TEXT_300 }}>
        {item.score === undefined ? '—' : formatScore(item.score)}
      </Text>
    </Pressable>
  );
};

export const LeaderboardItemSkeleton = () => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row, { borderColor: color.COLOR_BORDER_100 }]}>
      <Skeleton width={24} height={12} />
      <Skeleton width={32} height={32} borderRadius={16} />
      <Skeleton width={100} height={12} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: LayoutConstants.COIN_ITEM_HEIGHT, alignItems: 'center', gap: 10, borderBottomWidth: 1 },
  rank: { minWidth: 28 },
  name: { flex: 1, minWidth: 0 },
});
