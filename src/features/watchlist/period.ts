import { useWatchlistSortSetting } from '@/core/settings/appSettings';

/** The period of all changes in watchlists. */
export const useWatchlistPeriod = () => useWatchlistSortSetting().sortWatchlistTime || '24h';
