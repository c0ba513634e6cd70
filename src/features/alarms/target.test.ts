import type { AlarmCoin, PriceAlarm } from './models';
import {
  changeChoice,
  getMetric,
  getTrend,
  keepTarget,
  openTarget,
  readTarget,
  renewProposal,
  typeTarget,
} from './target';

const coin: AlarmCoin = {
  id: 1,
  symbol: 'BTC',
  name: 'Bitcoin',
  fa_name: '',
  logo: '',
  usd: 65000,
  toman: 4e9,
  pricedAt: 0,
};

const alarmOf = (metric: PriceAlarm['metric'], target_value: PriceAlarm['target_value']): PriceAlarm => ({
  id: 7,
  coin,
  metric,
  target_value,
  status: 'enabled',
  repetition: 0,
  triggerMode: '',
});

it.each([
  ['price', 1234.56, '1,234.56', '1234.56'],
  ['price', '0.000000123456789', '0.000000123456789', '0.000000123456789'],
  ['price', 1.2e-7, '0.00000012', '0.00000012'],
  ['price_irt', '4000000000', '۴,۰۰۰,۰۰۰,۰۰۰', '4000000000'],
  ['price_change_percent_24h', 12.34, '12.34', 12.34],
  ['price_change_percent_24h', 1500, '1500', 1500],
  ['price_change_percent_1h', '-3', '3', -3],
] as const)('sends an edited %s alarm of %s back as it was: "%s"', (metric, value, text, sent) => {
  const target = openTarget({ alarm: alarmOf(metric, value), coin });
  expect(target.text).toBe(text);
  expect(getMetric(target)).toBe(metric);
  expect(readTarget(target)).toBe(sent);
});

it('proposes the current price in the chosen unit, and nothing for a price that nobody knows', () => {
  const source = { coin };
  const toman = openTarget(source);
  expect(toman.text).toBe('۴,۰۰۰,۰۰۰,۰۰۰');
  expect(changeChoice(toman, { unit: 'usd' }, source).text).toBe('65,000');
  expect(openTarget({ coin: { ...coin, toman: undefined } }).text).toBe('');
});

it('proposes a newer price until somebody touches the field', () => {
  const opened = openTarget({ coin });
  const newer = { coin: { ...coin, toman: 5e9 } };
  expect(renewProposal(opened, newer).text).toBe('۵,۰۰۰,۰۰۰,۰۰۰');
  expect(renewProposal(typeTarget(opened, '12'), newer).text).toBe('۱۲');
  expect(renewProposal(keepTarget(opened), newer).text).toBe(opened.text);
});

it('never shows a stored target under another unit or period', () => {
  const percent = { alarm: alarmOf('price_change_percent_24h', -5), coin };
  const opened = openTarget(percent);
  expect(opened).toMatchObject({ direction: 'fall', text: '5' });
  const hourly = changeChoice(opened, { period: '1h' }, percent);
  expect(hourly.text).toBe('');
  expect(changeChoice(hourly, { period: '24h' }, percent).text).toBe('5');
  expect(changeChoice(opened, { mode: 'price' }, percent).text).toBe('۴,۰۰۰,۰۰۰,۰۰۰');

  const price = { alarm: alarmOf('price', 70000), coin };
  expect(changeChoice(openTarget(price), { unit: 'toman' }, price).text).toBe('۴,۰۰۰,۰۰۰,۰۰۰');
});

it('keeps a typed percentage while its direction and, in a new alarm, its period change', () => {
  const source = { coin };
  const typed = typeTarget(changeChoice(openTarget(source), { mode: 'percent' }, source), '2.5');
  const turned = changeChoice(changeChoice(typed, { direction: 'fall' }, source), { period: '1h' }, source);
  expect(readTarget(turned)).toBe(-2.5);
});

it.each([
  ['percent', '', undefined],
  ['percent', '.', undefined],
  ['percent', '0.0', undefined],
  ['price', '', undefined],
  ['price', '.', undefined],
  ['price', '0', '0'],
] as const)('reads in %s mode "%s" as %s', (mode, text, sent) => {
  expect(readTarget({ ...openTarget({ coin }), mode, text })).toBe(sent);
});

it.each([
  ['66,000', 'rise'],
  ['64,999.5', 'fall'],
  ['65,000', undefined],
  ['', undefined],
])('tells which way the price has to go to %s: %s', (text, trend) => {
  expect(getTrend({ ...openTarget({ coin }), unit: 'usd', text }, coin)).toBe(trend);
});

it('takes the price of the day for reached although the field shows it rounded, until it moves', () => {
  const opened = { ...coin, toman: 4e9 + 0.4 };
  const target = openTarget({ coin: opened });
  expect(getTrend(target, opened)).toBeUndefined();
  expect(getTrend(typeTarget(target, '4000000000'), opened)).toBeUndefined();
  expect(getTrend(target, { ...coin, toman: 4e9 + 1 })).toBe('fall');
});
