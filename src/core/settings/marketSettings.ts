/*
 * Holds three market sort and filter choices, restored from storage when the module loads and
 * handed to createSettings, which calls save with the next record. In memory the sort is a field
 * name with an optional leading "-", while storage holds one text with period and direction.
 * readSort and writeSort translate between the two forms, so they have to change together. The
 * setters and the reset go through the same settings.update.
 */
import { storage } from '@/core/storage/storage';

import { createSettings, type SettingsChange } from './createSettings';
import { USER_SETTINGS_KEYS } from './userSettings';

export type MarketSettings = {
  /** a field name such as "rank"; a leading "-" means descending */
  sortCoinType: string;
  sortCoinTime: string;
  sortCoinTag: string;
};

const defaults: MarketSettings = { sortCoinType: 'rank', sortCoinTime: '', sortCoinTag: '' };

/** "price_change_7d_desc" → "-price_change", "rank_asc" → "rank" */
const readSort = (text: string) => {
  if (!text) return defaults.sortCoinType;
  const base = text.replace(/_(asc|desc)$/, '');
  // The period inside the text is dropped here, since it is restored from its own key. "_desc"
  // leaves an empty base, so it becomes "-rank".
  const field = base.startsWith('price_change') ? 'price_change' : base || defaults.sortCoinType;
  return text.endsWith('_desc') ? `-${field}` : field;
};

const writeSort = ({ sortCoinType, sortCoinTime }: MarketSettings) => {
  if (!sortCoinType) return '';
  const direction = sortCoinType.startsWith('-') ? 'desc' : 'asc';
  const field = sortCoinType.replace(/^-/, '');
  // "-price_change" with period "7d" gives "price_change_7d_desc"; with an empty period it gives
  // "price_change_24h_desc".
  return field === 'price_change' ? `price_change_${sortCoinTime || '24h'}_${direction}` : `${field}_${direction}`;
};

const settings = createSettings<MarketSettings>({
  initial: {
    sortCoinType: readSort(storage.get(USER_SETTINGS_KEYS.market_sort) ?? ''),
    sortCoinTime: storage.get(USER_SETTINGS_KEYS.market_price_change) ?? '',
    sortCoinTag: storage.get(USER_SETTINGS_KEYS.market_tag) ?? '',
  },
  save: (next) => {
    storage.set(USER_SETTINGS_KEYS.market_sort, writeSort(next));
    // Without this key the period would be lost at the next load, as readSort discards the one in
    // the sort text.
    storage.set(USER_SETTINGS_KEYS.market_price_change, next.sortCoinTime);
    storage.set(USER_SETTINGS_KEYS.market_tag, next.sortCoinTag);
  },
});

export const getCurrentMarketSettings = settings.get;
export const updateMarketSettings = (change: SettingsChange<MarketSettings>) => settings.update(change);
export const resetMarketSettings = () => settings.update(defaults);

const setSortCoinType = (sortCoinType: string) => settings.update({ sortCoinType });
const setSortCoinTime = (sortCoinTime: string) => settings.update({ sortCoinTime });
const setSortCoinTag = (sortCoinTag: string) => settings.update({ sortCoinTag });

export const useMarketSettings = () => ({
  sortCoinType: settings.useField('sortCoinType'),
  sortCoinTime: settings.useField('sortCoinTime'),
  sortCoinTag: settings.useField('sortCoinTag'),
  setSortCoinType,
  setSortCoinTime,
  setSortCoinTag,
  resetMarketSettings,
});
