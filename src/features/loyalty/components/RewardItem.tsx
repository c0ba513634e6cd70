/*
 * Draws a reward as a card of fixed height: picture and texts above, a bar with the price below.
 * The whole card is one button that hands the reward back to its owner; the words at the end of
 * the bar have no press of their own.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { LoyaltyRewardModel } from '../models';
import { RewardPrice } from './RewardPrice';

/**
 * The height that a card takes up in a list, with the gap of 10 below it: the card itself is 140
 * high.
 */
export const REWARD_HEIGHT = 150;

type Props = { reward: LoyaltyRewardModel; onPress: (reward: LoyaltyRewardModel) => void };

/** A reward on offer. */
export const RewardItem = ({ reward, onPress }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  // The title serves as the label and the price as the value, so a screen reader gets these two
  // instead of the texts inside.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={reward.title}
      aria-valuetext={`${value.cost} ${reward.points_required}`}
      onPress={() => onPress(reward)}
      style={({ pressed }) => [styles.card, { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.7 : 1 }]}
    >
      <View style={[styles.top, direction.row]}>
        <RemoteImage source={reward.image_url} style={styles.picture} />
        <View style={styles.texts}>
          <WrittenText takesItsSide size={13} weight="500" numberOfLines={2} style={{ color: color.COLOR_TEXT_400 }}>
            {reward.title}
          </WrittenText>
          <WrittenText takesItsSide size={11} numberOfLines={3} style={{ color: color.COLOR_TEXT_300 }}>
            {reward.description}
          </WrittenText>
        </View>
      </View>
      <View style={[styles.bar, direction.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
        <RewardPrice reward={reward} size={12} />
        <Text size={12} weight="500" style={{ color: color.COLOR_PRIMARY }}>
          {value.claim_task}
        </Text>
      </View>
    </Pressable>
  );
};

/**
 * The heights depend on each other: 140 less 2 for the borders, 16 for the padding, 8 for the gap
 * and 32 for the bar leaves 82 for the upper part, just enough for a picture of 80.
 */
const styles = StyleSheet.create({
  card: { height: REWARD_HEIGHT - 10, marginBottom: 10, padding: 8, gap: 8, borderWidth: 1, borderRadius: 8 },
  top: { flex: 1, gap: 12 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  bar: { height: 32, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 10, borderRadius: 6 },
});
