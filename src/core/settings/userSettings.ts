import { storage } from '@/core/storage/storage';

/** The literal keys live on users' devices and never change, odd spellings included. */
export const USER_SETTINGS_KEYS = {
  market_tag: 'setting_market_tag',
  market_sort: 'setting_market_sort',
  market_price_change: 'setting_market_price_change',
  watchlist_sort: 'setting_watchlist_sort',
  exchange_country: 'setting_exchange_country',
  exchange_type: 'setting_exchange_type',
  exchange_feauters: 'setting_exchange_feauters',
} as const;

type UserSettingName = keyof typeof USER_SETTINGS_KEYS;

const read = (name: UserSettingName) => storage.get(USER_SETTINGS_KEYS[name]) ?? '';

export const getUserSettings = (): Record<UserSettingName, string> => ({
  market_tag: read('market_tag') || 'top-100',
  market_sort: read('market_sort') || 'rank_asc',
  market_price_change: read('market_price_change'),
  watchlist_sort: read('watchlist_sort'),
  exchange_country: read('exchange_country'),
  exchange_type: read('exchange_type'),
  exchange_feauters: read('exchange_feauters'),
});

export const saveUserSetting = (name: UserSettingName, text: string) => storage.set(USER_SETTINGS_KEYS[name], text);
