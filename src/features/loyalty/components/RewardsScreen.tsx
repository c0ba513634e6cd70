import { useIsFocused, useNavigation } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import { LongList } from '@/ui/layout/LongList';
import { Skeleton } from '@/ui/loading/Skeleton';
import { usePagedList } from '@/ui/states/usePagedList';

import { useLoyaltyRewardsQuery } from '../queries';
import { REWARD_HEIGHT, RewardItem } from './RewardItem';

const rewardPlaceholder = <Skeleton height={REWARD_HEIGHT - 10} borderRadius={8} style={{ marginBottom: 10 }} />;

/** What coins can buy. */
export const RewardsScreen = () => {
  const navigation = useNavigation();
  const { value } = useTranlator();
  const query = useLoyaltyRewardsQuery();
  const rewards = query.data ?? [];
  const isFocused = useIsFocused();
  useRefreshStaleQuery(isFocused, query);
  const list = usePagedList({
    query,
    length: rewards.length,
    placeholder: rewardPlaceholder,
    placeholderHeight: REWARD_HEIGHT,
    errorText: value.server_error,
    isActive: isFocused,
  });
  return (
    <LongList
      {...list}
      data={rewards}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <RewardItem reward={item} onPress={(reward) => navigation.navigate('RewardDetail', { reward })} />
      )}
      contentContainerStyle={{ paddingInline: 20, paddingTop: 16 }}
    />
  );
};
