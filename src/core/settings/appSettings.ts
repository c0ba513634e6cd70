import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

import { createSettings, type SettingsChange } from './createSettings';
import { USER_SETTINGS_KEYS } from './userSettings';

export type ChartSettings = {
  range?: '1d' | '7d' | '1m' | '3m' | '6m' | '1y' | 'all';
  /** 1 US dollar, 2 Toman, 3 Bitcoin */
  basePriceId?: number;
};

const CHART_SETTINGS_KEY = 'CHART_SETTINGS_KEY';

const textKeys = {
  sortWatchlistTime: USER_SETTINGS_KEYS.watchlist_sort,
  defaultFontSize: StorageKeys.ASYNC_FONT_SIZE,
  defaultChartColor: StorageKeys.ASYNC_COLOR_CHART,
  sortExchangeCountry: USER_SETTINGS_KEYS.exchange_country,
  sortExchangeType: USER_SETTINGS_KEYS.exchange_type,
  sortExchangeFeauters: USER_SETTINGS_KEYS.exchange_feauters,
};

type TextSetting = keyof typeof textKeys;

export type AppSettings = Record<TextSetting, string> & {
  /** by chart id; a coin's chart has the coin's id */
  settingCharts: Record<string, ChartSettings>;
};

const readText = (name: TextSetting) => storage.get(textKeys[name]) ?? '';

const readCharts = (): AppSettings['settingCharts'] => {
  const text = storage.get(CHART_SETTINGS_KEY);
  if (!text) return {};
  try {
    const charts: unknown = JSON.parse(text);
    const isRecord = typeof charts === 'object' && charts !== null && !Array.isArray(charts);
    return isRecord ? (charts as AppSettings['settingCharts']) : {};
  } catch {
    console.warn('Failed to parse chart settings');
    return {};
  }
};

const save = (next: AppSettings, former: AppSettings) => {
  for (const name of Object.keys(textKeys) as TextSetting[]) {
    if (next[name] === former[name]) continue;
    if (name === 'defaultChartColor' && !next[name]) storage.remove(textKeys[name]);
    else storage.set(textKeys[name], next[name]);
  }
  if (next.settingCharts !== former.settingCharts) storage.set(CHART_SETTINGS_KEY, JSON.stringify(next.settingCharts));
};

const settings = createSettings<AppSettings>({
  initial: {
    sortWatchlistTime: readText('sortWatchlistTime'),
    defaultFontSize: readText('defaultFontSize') || 'default',
    defaultChartColor: readText('defaultChartColor'),
    sortExchangeCountry: readText('sortExchangeCountry'),
    sortExchangeType: readText('sortExchangeType'),
    sortExchangeFeauters: readText('sortExchangeFeauters'),
    settingCharts: readCharts(),
  },
  save,
  skipUnchanged: true,
});

export const getCurrentAppSettings = settings.get;
export const subscribeAppSettings = settings.subscribe;
export const updateAppSettings = (change: SettingsChange<AppSettings>) => settings.update(change);

export const updateChartSettings = (chartId: number | string, patch: ChartSettings) =>
  settings.update((current) => ({
    ...current,
    settingCharts: { ...current.settingCharts, [chartId]: { ...current.settingCharts[chartId], ...patch } },
  }));

export const resetChartSettings = () => settings.update({ settingCharts: {} });

const setSortWatchlistTime = (sortWatchlistTime: string) => settings.update({ sortWatchlistTime });
const setDefaultFontSize = (defaultFontSize: string) => settings.update({ defaultFontSize });
const setDefaultChartColor = (defaultChartColor: string) => settings.update({ defaultChartColor });

export const useWatchlistSortSetting = () => ({
  sortWatchlistTime: settings.useField('sortWatchlistTime'),
  setSortWatchlistTime,
});

export const useFontSizeSetting = () => ({
  defaultFontSize: settings.useField('defaultFontSize'),
  setDefaultFontSize,
});

/** The empty text leaves each chart its own colour. */
export const useChartColorSetting = () => ({
  defaultChartColor: settings.useField('defaultChartColor'),
  setDefaultChartColor,
});

export const useChartSettings = () => ({
  settingCharts: settings.useField('settingCharts'),
  updateChartSettings,
  resetChartSettings,
});
