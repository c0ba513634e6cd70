import { type ChartType, ChartTypes } from '@/core/utils/charts';
import { readNumeric } from '@/data/coins/numeric';

import type { BasePriceId, ChartHistoryPoint } from '../models';

type Options = { item: ChartHistoryPoint; basePriceIndex: BasePriceId; chartType: ChartType };

/** What a chart in this currency draws for the row; null when the row does not tell. */
export const getChartPointValue = ({ item, basePriceIndex, chartType }: Options) => {
  if (basePriceIndex !== 2 || chartType === ChartTypes.DollarType) return readNumeric(item[basePriceIndex]);
  const dollars = readNumeric(item[1]);
  const rate = readNumeric(item[2]);
  return dollars === null || rate === null ? null : dollars * rate;
};
