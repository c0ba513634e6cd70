import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readRecord } from '@/data/requests/readers';
import { navigate } from '@/ui/navigation/navigation';
import { getFrontPage } from '@/ui/navigation/navigationRef';
import type { Routes } from '@/ui/navigation/routes';

type Target = Routes['CoinDetail'];

const getFrontCoin = () => {
  const front = getFrontPage();
  return front?.name === 'CoinDetail' ? (front.params as Target).idOrSlug : undefined;
};

/** Links name a coin by its slug, notifications by its id: the page in front may know it by the other. */
export const openCoin = (idOrSlug: Target['idOrSlug']) => {
  const shown = getFrontCoin();
  const { id, slug } = readRecord(shown && queryClient.getQueryData(QUERY_KEYS.market.coinDetail(shown)));
  const isShown = shown !== undefined && [id, slug].map(String).includes(String(idOrSlug));
  navigate('CoinDetail', { idOrSlug: isShown ? shown : idOrSlug });
};
