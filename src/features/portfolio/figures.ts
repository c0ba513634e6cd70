import { type CachedFormatter, getNumberFormatter } from '@/core/numbers/formatters';
import type { Numeric } from '@/data/coins/numeric';

const MISSING = '—';

const write = (formatter: CachedFormatter) => (value?: Numeric) =>
  value === undefined ? MISSING : formatter.toPlainString(value);

/** How the pages of a portfolio write its figures: dollars and percents with Latin digits, Toman with Persian ones. */
export const figures = {
  amount: write(getNumberFormatter({ language: 'en', template: 'number', precision: 'high' })),
  /** With as many decimals as its size asks for. */
  shownAmount: write(getNumberFormatter({ language: 'en', template: 'number', precision: 'auto' })),
  usd: write(getNumberFormatter({ language: 'en', template: 'usd', precision: 'auto' })),
  shortUsd: write(getNumberFormatter({ language: 'en', template: 'usd', precision: 'medium' })),
  toman: write(getNumberFormatter({ language: 'fa', template: 'irt', precision: 'auto' })),
  shortToman: write(getNumberFormatter({ language: 'fa', template: 'irt', precision: 'medium' })),
  percent: write(getNumberFormatter({ language: 'en', template: 'percent', precision: 'auto' })),
};
