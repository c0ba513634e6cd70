/*
 * Draws a coin icon, the word for the cost and the number of coins in one row that follows the
 * direction of the language. The caller sets the size of the texts, while the icon keeps its own.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import type { LoyaltyRewardModel } from '../models';

/** What a reward costs, in coins. */
export const RewardPrice = ({ reward, size }: { reward: LoyaltyRewardModel; size: number }) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  // Word and number are separate texts, since they differ in colour and only the number asks for
  // Persian digits.
  return (
    <View style={[styles.row, direction.row]}>
      <Icons.Loyalty width={18} height={18} stroke={color.COLOR_PRIMARY} />
      <Text size={size} style={{ color: color.COLOR_TEXT_300 }}>{`${value.cost}:`}</Text>
      <Text size={size} farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_400 }}>
        {reward.points_required}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({ row: { alignItems: 'center', gap: 4 } });
