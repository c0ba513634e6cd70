import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { useFilterQuery } from '@/data/remoteConfig';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend } from '@/data/testing/localBackend';
import { signInWithRecords } from '@/data/testing/signIn';
import { useAlarmListQuery } from '@/features/alarms/queries';
import { useCategoriesQuery } from '@/features/categories/queries';
import { useCoinPairsQuery } from '@/features/coin/pairs/queries';
import { useChooseCoinsQuery } from '@/features/coinPicker/queries';
import { getHomeMarketPreview, useMarketCoinsQuery, useMarketHeaderQuery } from '@/features/coins';
import { useHomeExchanges } from '@/features/exchange';
import { useHomeGoldPlatforms } from '@/features/goldPlatforms';
import { useHomeMarketFirstPage } from '@/features/home/queries';
import { useLoyaltyUserQuery } from '@/features/loyalty/queries';
import { useMarketList } from '@/features/marketLists/queries';
import { buildMarketListRequest } from '@/features/marketLists/request';
import { createList } from '@/features/marketLists/testing';
import { useNotificationPreferences } from '@/features/notifications/queries';
import { useDefaultPortfolioQuery, usePortfolioListQuery } from '@/features/portfolio/queries';
import { useUserProfile } from '@/features/profile';
import { addRecent, readRecents } from '@/features/search/recents';
import { useDefaultWatchlist } from '@/features/watchlist';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const { config, initial } = createList('gold');
const goldList = buildMarketListRequest(config, initial);

const bitcoin = { id: 1, symbol: 'BTC', logo: 'bitcoin.png' };

/** Whatever the app stores of the servers' records, as its pages get it. */
const kinds: Record<string, () => unknown> = {
  useConfiguration: () => useFilterQuery().data,
  useMarketFigures: () => useMarketHeaderQuery().data,
  useMarketCoins: () => useMarketCoinsQuery().data?.pages[0],
  useHomeCoins: () => getHomeMarketPreview(useHomeMarketFirstPage('crypto', true).data ?? []),
  useHomeGold: () => getHomeMarketPreview(useHomeMarketFirstPage('gold', true).data ?? []),
  useHomeCurrencies: () => getHomeMarketPreview(useHomeMarketFirstPage('fiat', true).data ?? []),
  useFullMarketList: () => useMarketList('gold', goldList).data?.pages[0],
  useAssetsToChoose: () => useChooseCoinsQuery({ type: 'all', search: '' }).data?.pages[0],
  useCoinPairs: () => useCoinPairsQuery({ base: 'bitcoin' }).data?.pages[0],
  useCategories: () => useCategoriesQuery().data?.pages[0],
  useExchanges: () => useHomeExchanges(true).data,
  useGoldPlatforms: () => useHomeGoldPlatforms(true).data,
  useRecentSearches: readRecents,
  useProfile: () => useUserProfile().data,
  useWatchlist: () => useDefaultWatchlist().data?.data,
  usePortfolio: () => useDefaultPortfolioQuery().data,
  usePortfolioList: () => usePortfolioListQuery().data,
  useAlarms: () => useAlarmListQuery(true).data,
  useLoyaltyAccount: () => useLoyaltyUserQuery().data,
  usePreferences: () => useNotificationPreferences(true, '1001').data,
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

/** What a page shows once all its requests are answered or have failed. */
const look = async (kind: string) => {
  const { result, unmount } = await renderHook(kinds[kind]!, { wrapper });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 10_000 });
  await unmount();
  return result.current;
};

const shown: Record<string, unknown> = {};

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
  await signInWithRecords();
  addRecent(bitcoin);
  // oxlint-disable-next-line no-await-in-loop
  for (const kind of Object.keys(kinds)) shown[kind] = await look(kind);
  stopBackend();
  queryClient.clear();
}, 60_000);
afterAll(stopBackend);

test.each(Object.keys(kinds))('without a network the next start shows the same: %s', async (kind) => {
  // more than an empty record
  expect(JSON.stringify(shown[kind])?.length).toBeGreaterThan(20);
  expect(await look(kind)).toEqual(shown[kind]);
});
