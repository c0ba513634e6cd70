import type { Routes, TabRoutes } from './routes';

/** Pages that are not built yet: they have no screen in the stack, and nothing leads to them. Building one removes it here. */
const missingRoutes = [
  'Hub',
  'Search',
  'HomeExchangesList',
  'HomeGoldPlatformsList',
  'BlogDetail',
  'Chat',
  'TopicsList',
  'CreateTopic',
  'News',
  'BreakingDetail',
  'AddTransaction',
  'Transactions',
  'IdeaDetail',
  'Comments',
  'PriceAlarms',
  'AddAlarms',
  'PortfoPieSliders',
  'ExchangeDetail',
  'GoldPlatformDetail',
  'Campain',
  'PublicWatchList',
  'MyWatchList',
  'WatchListCreateEdit',
  'SingleUsersWatchList',
  'StoryContent',
  'CustomerLoyalty',
  'RewardDetail',
  'BestPriceBuyCoins',
  'PublicProfile',
  'TrendsDetail',
  'Leaderboard',
] as const satisfies (keyof Routes)[];

/** The same for the tabs of the tab host. */
const missingTabs = ['Portfolio', 'Search', 'Watcher', 'Hub', 'PriceAlarms'] as const satisfies (keyof TabRoutes)[];

export type MissingRoute = (typeof missingRoutes)[number];
export type MissingTab = (typeof missingTabs)[number];

const missing = new Set<string>(missingRoutes);

/** Whether a press may lead to the page: where it is not built, the way to it is not offered. */
export const hasScreen = (name: keyof Routes) => !missing.has(name);
