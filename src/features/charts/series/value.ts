import { readNumber } from '@/data/requests/readers';

import { type ChartType, ChartTypes } from '../kinds';
import type { BasePriceId, ChartHistoryPoint } from '../models';

type Options = { item: ChartHistoryPoint; basePriceIndex: BasePriceId; chartType: ChartType };

/** What a chart in this currency draws for the row; undefined when the row does not tell. */
export const getChartPointValue = ({ item, basePriceIndex, chartType }: Options) => {
  if (basePriceIndex !== 2 || chartType === ChartTypes.DollarType) return readNumber(item[basePriceIndex]);
  const dollars = readNumber(item[1]);
  const rate = readNumber(item[2]);
  return dollars === undefined || rate === undefined ? undefined : dollars * rate;
};
