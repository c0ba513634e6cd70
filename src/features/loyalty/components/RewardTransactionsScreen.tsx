/*
 * Lists the bought rewards by giving the shared history list a query, a row and a text for when
 * there is nothing yet. Loading, paging and the look for guests are left to that list. A press on
 * a row opens the detail page with the reward that the row already holds.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { LoyaltyRewardModel } from '../models';
import { useLoyaltyRewardTransactionsQuery } from '../queries';
import { HistoryList } from './HistoryList';

/**
 * Given to the list for its placeholders and used in the row's own style, so nothing jumps when
 * the rows replace them. The gap is not included, as the list adds it.
 */
const ROW_HEIGHT = 96;

type ItemProps = { reward: LoyaltyRewardModel; onPress: (reward: LoyaltyRewardModel) => void };

/**
 * The row knows nothing of navigation: it reports the pressed reward, and the screen decides where
 * that leads.
 */
const RewardTransactionItem = ({ reward, onPress }: ItemProps) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={reward.title}
      onPress={() => onPress(reward)}
      style={({ pressed }) => [
        styles.row,
        direction.row,
        { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <RemoteImage source={reward.image_url} style={styles.picture} />
      <View style={styles.column}>
        <WrittenText takesItsSide size={13} weight="500" numberOfLines={2} style={{ color: color.COLOR_TEXT_400 }}>
          {reward.title}
        </WrittenText>
        <View style={[styles.details, direction.row]}>
          <Text size={12} weight="500" style={{ color: color.COLOR_PRIMARY }}>
            {value.details}
          </Text>
          <ForwardChevron size={16} color={color.COLOR_PRIMARY} />
        </View>
      </View>
    </Pressable>
  );
};

/** The rewards that were bought; each opens with its code. */
export const RewardTransactionsScreen = () => {
  const navigation = useNavigation();
  const { value } = useTranlator();
  // The query hook is called right in the props, which is allowed because this return is reached
  // on each render. The key comes from the transaction and not from the reward inside it.
  return (
    <HistoryList
      query={useLoyaltyRewardTransactionsQuery()}
      keyExtractor={({ key }) => key}
      renderRow={({ reward }) => (
        <RewardTransactionItem
          reward={reward}
          onPress={(pressed) => navigation.navigate('RewardDetail', { reward: pressed })}
        />
      )}
      rowHeight={ROW_HEIGHT}
      emptyText={value.loyalty_reward_transactions_empty}
    />
  );
};

/**
 * The picture fills the row exactly: 96 less 2 for the borders and 16 for the padding is 78. A
 * change to the row's height has to change the picture too.
 */
const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, padding: 8, gap: 12, borderWidth: 1, borderRadius: 8 },
  picture: { width: 78, height: 78, borderRadius: 8 },
  column: { flex: 1, minWidth: 0, justifyContent: 'space-between' },
  details: { alignItems: 'center', gap: 2 },
});
