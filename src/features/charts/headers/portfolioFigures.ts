import { createFormatters, defaultFormatters } from '@/core/numbers/formatters';
import { readNumber } from '@/data/requests/readers';

import {
  type ChartPoint,
  ChartPointHeaderDynamicModel,
  ChartPointHeaderStaticModel,
  type ChartPortfolio,
} from '../models';

const MISSING = '—';
const tomanFormatters = createFormatters({ precision: 'medium' });

const formatUsd = (value?: number) => (value === undefined ? MISSING : defaultFormatters.format(value, 'usd'));
const formatToman = (value?: number) => (value === undefined ? MISSING : tomanFormatters.format(value, 'toman'));

export const getValue = (portfolio: ChartPortfolio) =>
  ChartPointHeaderDynamicModel({
    usdPrice: formatUsd(readNumber(portfolio.value_usd)),
    tomanPrice: formatToman(readNumber(portfolio.value_irt)),
  });

/** A point without the dollar's rate has no value in Toman. */
export const getPastValue = ({ usdPrice, usdPriceNumber, tomanPrice, tomanPriceNumber }: ChartPoint) =>
  ChartPointHeaderDynamicModel({ usdPrice, tomanPrice: usdPriceNumber && !tomanPriceNumber ? MISSING : tomanPrice });

const getPercent = (profit?: number, spent?: number) => {
  if (profit === undefined || spent === undefined) return undefined;
  return spent ? (profit / spent) * 100 : 0;
};

export const getProfit = (portfolio: ChartPortfolio) => {
  const profit = readNumber(portfolio.pnl_usd);
  const tomanProfit = readNumber(portfolio.pnl_irt);
  const percent = getPercent(profit, readNumber(portfolio.total_spent_usd));
  return ChartPointHeaderStaticModel({
    usdPrice: formatUsd(profit),
    usdPriceNumber: profit,
    tomanPrice: formatToman(tomanProfit),
    tomanPriceNumber: tomanProfit,
    percentChange: percent === undefined ? MISSING : defaultFormatters.format(percent, 'percent'),
    percentChangeNumber: percent,
  });
};
