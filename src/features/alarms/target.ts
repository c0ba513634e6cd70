import { showAmount } from '@/core/numbers/editAmount';
import { convertENotationToRegularNumber, isENotation } from '@/core/numbers/eNotation';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { readAmount } from '@/core/numbers/readAmount';
import type { Numeric } from '@/data/coins/numeric';

import { type AlarmCoin, type AlarmMetric, isPercentMetric, type PriceAlarm } from './models';

export type AlarmChoice = {
  mode: 'percent' | 'price';
  unit: 'usd' | 'toman';
  direction: 'fall' | 'rise';
  period: '1h' | '24h';
};

/** What the editor holds: its controls, and the target as it stands in the field, which the user has given or not. */
type AlarmTarget = AlarmChoice & { text: string; isProposed: boolean };

type Source = { alarm?: PriceAlarm; coin?: AlarmCoin };

export const getMetric = ({ mode, unit, period }: AlarmChoice): AlarmMetric => {
  if (mode === 'percent') return `price_change_percent_${period}`;
  return unit === 'toman' ? 'price_irt' : 'price';
};

/** The coin's own value of what the alarm watches. */
export const getCurrentValue = (choice: AlarmChoice, coin: AlarmCoin | undefined) => {
  const metric = getMetric(choice);
  if (metric === 'price') return coin?.usd;
  return metric === 'price_irt' ? coin?.toman : coin?.[metric];
};

/** A dollar always costs one: an alarm for its change in dollars would never ring. */
export const canChangeInDollars = ({ symbol, usd }: AlarmCoin) => symbol !== 'USD' || usd !== 1;

const languageOf = (unit: AlarmChoice['unit']) => (unit === 'toman' ? 'fa' : 'en');

/** All digits of a stored target, without its sign. */
const writeOut = (value: Numeric) => {
  const text = String(value).trim();
  return (isENotation(text) ? convertENotationToRegularNumber(Number(text)) : text).replace(/^[+-]/, '');
};

/** A stored target shows only under its own metric; for a price the current one is proposed. */
const proposeText = (choice: AlarmChoice, { alarm, coin }: Source) => {
  const own = alarm?.metric === getMetric(choice) ? alarm.target_value : undefined;
  if (choice.mode === 'percent') return own === undefined ? '' : writeOut(own);
  if (own !== undefined) return showAmount(writeOut(own), languageOf(choice.unit));
  const price = getCurrentValue(choice, coin);
  return price
    ? getNumberFormatter({ language: languageOf(choice.unit), template: 'number', precision: 'high' }).toPlainString(
        price,
      )
    : '';
};

const propose = (choice: AlarmChoice, source: Source): AlarmTarget => ({
  ...choice,
  text: proposeText(choice, source),
  isProposed: true,
});

export const openTarget = (source: Source): AlarmTarget => {
  const { alarm } = source;
  const choice: AlarmChoice = {
    mode: alarm && isPercentMetric(alarm.metric) ? 'percent' : 'price',
    unit: alarm?.metric === 'price' ? 'usd' : 'toman',
    direction: Number(alarm?.target_value) < 0 ? 'fall' : 'rise',
    period: alarm?.metric === 'price_change_percent_1h' ? '1h' : '24h',
  };
  return propose(choice, source);
};

/** Takes a proposal over as the user's own. */
export const keepTarget = (target: AlarmTarget): AlarmTarget => ({ ...target, isProposed: false });

/** For a newer price: only what nobody has touched is proposed again. */
export const renewProposal = (target: AlarmTarget, source: Source) =>
  target.isProposed ? propose(target, source) : target;

/** A typed percentage stays with its direction and, in a new alarm, with either period. */
export const changeChoice = (target: AlarmTarget, change: Partial<AlarmChoice>, source: Source): AlarmTarget => {
  const next = { ...target, ...change };
  const keepsText =
    target.mode === 'percent' && next.mode === 'percent' && (!source.alarm || next.period === target.period);
  return keepsText ? next : propose(next, source);
};

/** Takes a plain amount. */
export const typeTarget = (target: AlarmTarget, amount: string): AlarmTarget => ({
  ...target,
  text: target.mode === 'percent' ? amount : showAmount(amount, languageOf(target.unit)),
  isProposed: false,
});

/** What goes to the server: a fall in percent below 0, a price as the text that stands there. Undefined asks for one. */
export const readTarget = ({ mode, direction, text }: AlarmTarget): Numeric | undefined => {
  const plain = readAmount(text) ?? '';
  const number = parseFloat(plain);
  if (mode === 'price') return Number.isNaN(number) ? undefined : plain;
  if (!(number > 0)) return undefined;
  return direction === 'fall' ? -number : number;
};

/** Which way the value has to go; undefined when it is there already, or nobody can tell. */
export const getTrend = (target: AlarmTarget, coin: AlarmCoin | undefined): AlarmChoice['direction'] | undefined => {
  if (target.mode === 'percent') return target.direction;
  const current = getCurrentValue(target, coin);
  const price = Number(readAmount(target.text));
  // a proposal is rounded
  const isCurrent = price === current || target.text === proposeText(target, { coin });
  if (!current || !target.text || isCurrent) return undefined;
  return price > current ? 'rise' : 'fall';
};
