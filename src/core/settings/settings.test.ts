/*
 * Checks the app, market and guide settings against the real storage module, from loading stored
 * texts to writing changes back. Each test calls start, which seeds storage and then loads fresh
 * copies of the stores, because stored values are read at load. What the tests compare is either
 * the current record or the literal text under a storage key, so a renamed key or changed text
 * format fails here.
 */
import type * as Storage from '@/core/storage/storage';

import type * as App from './appSettings';
import type * as Guide from './guideSettings';
import type * as Market from './marketSettings';

/** The stores as they load at a start with these texts stored. */
const start = (stored: Record<string, string> = {}) => {
  // Without the reset, the stores would come from the module cache with the values of the previous
  // test.
  jest.resetModules();
  const { storage } = jest.requireActual<typeof Storage>('@/core/storage/storage');
  // Seeding has to come before the stores are loaded below: marketSettings reads its keys while
  // its module is evaluated.
  for (const [key, text] of Object.entries(stored)) storage.set(key, text);
  return {
    storage,
    app: jest.requireActual<typeof App>('./appSettings'),
    market: jest.requireActual<typeof Market>('./marketSettings'),
    guide: jest.requireActual<typeof Guide>('./guideSettings'),
  };
};

test('a new installation has the defaults', () => {
  const { app, market, guide } = start();
  expect(app.getCurrentAppSettings()).toMatchObject({ defaultFontSize: 'default', settingCharts: {} });
  expect(market.getCurrentMarketSettings()).toEqual({ sortCoinType: 'rank', sortCoinTime: '', sortCoinTag: '' });
  expect(guide.getCurrentGuideSettings()).toEqual({
    sortGuideCount: 0,
    watchlistGuideCount: 0,
    watchlistDragGuideSeen: false,
  });
});

test.each([
  ['price_change_24h_desc', '-price_change'],
  ['market_cap_desc', '-market_cap'],
  ['name_asc', 'name'],
  ['_desc', '-rank'],
])('the stored market sort %s loads as %s', (text, sort) => {
  const { market } = start({ setting_market_sort: text });
  expect(market.getCurrentMarketSettings().sortCoinType).toBe(sort);
});

test('the market sort is stored with its period and direction', () => {
  const { market, storage } = start();
  market.updateMarketSettings({ sortCoinType: '-price_change', sortCoinTime: '7d' });
  // One text carries field, period and direction: "-price_change" and "7d" become
  // "price_change_7d_desc".
  expect(storage.get('setting_market_sort')).toBe('price_change_7d_desc');
  market.resetMarketSettings();
  expect(storage.get('setting_market_sort')).toBe('rank_asc');
});

test('app settings announce and store real changes only', () => {
  const { app, storage } = start();
  const listener = jest.fn();
  const unsubscribe = app.subscribeAppSettings(listener);
  // This equals the default, so the listener stays silent and the key stays absent.
  app.updateAppSettings({ defaultFontSize: 'default' });
  expect([listener.mock.calls.length, storage.get('ASYNC_FONT_SIZE')]).toEqual([0, undefined]);
  app.updateAppSettings({ defaultFontSize: 'large' });
  expect([listener.mock.calls.length, storage.get('ASYNC_FONT_SIZE')]).toEqual([1, 'large']);
  // Two real changes follow, yet the count checked at the end stays at 1 because the listener is
  // gone.
  unsubscribe();
  app.updateAppSettings((current) => ({ ...current, defaultChartColor: '#123456' }));
  // An empty colour leaves nothing under its key, rather than an empty text.
  app.updateAppSettings({ defaultChartColor: '' });
  expect([listener.mock.calls.length, storage.get('ASYNC_COLOR_CHART')]).toEqual([1, undefined]);
});

test("a chart's settings add up", () => {
  const { app, storage } = start();
  app.updateChartSettings(12, { range: '7d' });
  // The number 12 and the text "12" name the same chart, and the second update keeps the range set
  // by the first.
  app.updateChartSettings('12', { basePriceId: 2 });
  expect(JSON.parse(storage.get('CHART_SETTINGS_KEY') ?? '')).toEqual({ 12: { range: '7d', basePriceId: 2 } });
});

test('unreadable stored values fall back', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Each text fails in its own way: "{" is broken JSON and gives an empty record with a warning,
  // "abc" is no number and counts as 0, and "true" does not count as seen. The readable "2"
  // survives next to them.
  const { app, guide } = start({
    CHART_SETTINGS_KEY: '{',
    sort_guide_count: 'abc',
    watchlist_guide_count: '2',
    watchlist_drag_guide_seen: 'true',
  });
  expect(app.getCurrentAppSettings().settingCharts).toEqual({});
  expect(warn).toHaveBeenCalledWith('Failed to parse chart settings');
  expect(guide.getCurrentGuideSettings()).toEqual({
    sortGuideCount: 0,
    watchlistGuideCount: 2,
    watchlistDragGuideSeen: false,
  });
});
