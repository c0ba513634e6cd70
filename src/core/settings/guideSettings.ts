import { storage } from '@/core/storage/storage';

import { createSettings } from './createSettings';

export type GuideSettings = {
  sortGuideCount: number;
  watchlistGuideCount: number;
  watchlistDragGuideSeen: boolean;
};

const keys = {
  sortGuideCount: 'sort_guide_count',
  watchlistGuideCount: 'watchlist_guide_count',
  watchlistDragGuideSeen: 'watchlist_drag_guide_seen',
};

const readNumber = (key: string) => {
  const number = Number(storage.get(key));
  return Number.isFinite(number) ? number : 0;
};

const settings = createSettings<GuideSettings>({
  initial: {
    sortGuideCount: readNumber(keys.sortGuideCount),
    watchlistGuideCount: readNumber(keys.watchlistGuideCount),
    watchlistDragGuideSeen: readNumber(keys.watchlistDragGuideSeen) > 0,
  },
  save: (next) => {
    storage.set(keys.sortGuideCount, String(next.sortGuideCount));
    storage.set(keys.watchlistGuideCount, String(next.watchlistGuideCount));
    storage.set(keys.watchlistDragGuideSeen, next.watchlistDragGuideSeen ? '1' : '0');
  },
});

export const getCurrentGuideSettings = settings.get;

const incrementSortGuideCount = () =>
  settings.update((current) => ({ ...current, sortGuideCount: current.sortGuideCount + 1 }));
const markWatchlistDragGuideSeen = () => settings.update({ watchlistDragGuideSeen: true });

export const useSortGuideSetting = () => ({
  sortGuideCount: settings.useField('sortGuideCount'),
  incrementSortGuideCount,
});

export const useWatchlistDragGuideSetting = () => ({
  watchlistDragGuideSeen: settings.useField('watchlistDragGuideSeen'),
  markWatchlistDragGuideSeen,
});
