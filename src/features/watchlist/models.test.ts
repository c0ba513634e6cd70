import { findMisread } from '@/data/testing/spoilt';

import { normalizeWatchlist, WatchListsItemModel } from './models';

const common = {
  name: 'My coins',
  created_date: '2024-05-01T10:00:00Z',
  items_count: 1,
  like_count: 4,
  user_liked: true,
  images: ['https://images.test/1.png'],
  is_default: true,
  is_public: true,
};
const coin = { name: 'Bitcoin', slug: 'bitcoin', symbol: 'BTC' };
const byPeriod = (value: unknown) => ({ '1h': value, '24h': value, '7d': value, '30d': value, '3m': value });

const list = {
  ...common,
  watchlist_id: 'list-7',
  volume: 1e9,
  market_cap: 1e12,
  price_change_percent: byPeriod(1.5),
  most_loss: byPeriod(coin),
  most_profitable: byPeriod(coin),
  coins: [{ id: 1, ...coin }],
  owner: { user_id: 3, display_name: 'Sara' },
};

test.each([
  ['a watchlist', normalizeWatchlist, list],
  ['a watchlist among others', WatchListsItemModel, { ...common, id: 'list-7', user_id: 'user-3' }],
])('takes over nothing of a wrong kind: %s', (_what, model, sent) => {
  expect(model(sent)).toMatchObject(sent);
  expect(findMisread(model, sent)).toEqual([]);
});
