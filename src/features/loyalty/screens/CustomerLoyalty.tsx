import { useTranlator } from '@/core/language/language';
import { Container } from '@/ui/layout/Container';
import { TopTabs } from '@/ui/navigation/TopTabs';

import { EarnCoinsScreen } from '../components/EarnCoinsScreen';
import { HeaderWithCoin } from '../components/HeaderWithCoin';
import { RewardsScreen } from '../components/RewardsScreen';
import { RewardTransactionsScreen } from '../components/RewardTransactionsScreen';
import { TaskTransactionsScreen } from '../components/TaskTransactionsScreen';

/** Coins: how to earn them, what they buy, and both histories. */
export const CustomerLoyalty = () => {
  const { value } = useTranlator();
  return (
    <Container>
      <HeaderWithCoin title={value.collect_coins} />
      <TopTabs
        initialPage="EarnCoins"
        pages={[
          { name: 'RewardTransactions', title: value.my_rewards, render: () => <RewardTransactionsScreen /> },
          { name: 'TaskTransactions', title: value.reward_transactions, render: () => <TaskTransactionsScreen /> },
          { name: 'Rewards', title: value.rewards, render: () => <RewardsScreen /> },
          { name: 'EarnCoins', title: value.earn_coins, render: () => <EarnCoinsScreen /> },
        ]}
      />
    </Container>
  );
};
