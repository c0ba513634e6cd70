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
