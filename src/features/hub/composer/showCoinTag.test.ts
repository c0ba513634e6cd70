import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { CoinDetailModel } from '@/data/coins/coin';

import { showCoinTag } from './showCoinTag';

test('a coin has the tag of its first topic however its page is opened again, also while it is being loaded', async () => {
  const untagged = CoinDetailModel({ id: 5, slug: 'young' });
  const [byId, bySlug] = [5, 'young'].map(QUERY_KEYS.market.coinDetail);
  queryClient.setQueryData(byId!, untagged);
  const reply = Promise.withResolvers<CoinDetailModel>();
  const loaded = queryClient.fetchQuery({ queryKey: bySlug!, queryFn: () => reply.promise });
  showCoinTag(5, 77);
  reply.resolve(untagged);
  await loaded;
  expect([byId, bySlug].map((key) => queryClient.getQueryData(key!))).toMatchObject([
    { topic_tag: 77 },
    { topic_tag: 77 },
  ]);
  queryClient.clear();
});
