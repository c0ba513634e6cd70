import { endChange, showChange } from '@/data/changes/shownChanges';
import type { CoinDetailModel } from '@/data/coins/coin';

/** Gives the coin its new tag wherever its record is cached: its page would list no topics without it. */
export const showCoinTag = (coinId: number, tag: number) => {
  const key = `coin tag ${coinId}`;
  showChange({
    key,
    domain: 'market',
    patch: (coin: Partial<CoinDetailModel>) =>
      coin.id === coinId && coin.topic_tag === '' ? { ...coin, topic_tag: tag } : coin,
  });
  endChange(key);
};
