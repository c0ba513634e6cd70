import type { BuyPeriod } from './buyPeriod';
import { type AmountUnit, calculateInvestment, type Prices, readPastPrices, readPrices } from './investment';
import { useCalculatorCoinChartQuery } from './queries';
import type { CalculatorCoin } from './useLiveCoin';

export type InvestmentInput = {
  firstCoin?: CalculatorCoin;
  period: BuyPeriod;
  amountVol: string;
  amountBuyIndex: AmountUnit;
  /** Bought again every month. */
  amountInvestVol: string;
  amountInvestIndex: AmountUnit;
};

const isKnown = (prices: Prices | null) => prices !== null;

/** What the purchases are worth today, at the prices of their days. */
export const useInvestmentReturn = ({ firstCoin, period, ...input }: InvestmentInput) => {
  const id = firstCoin?.id;
  const { isToday, day, months } = period;
  const dayQuery = useCalculatorCoinChartQuery({ id, ...day, interval: '1d', enabled: !isToday });
  const monthsQuery = useCalculatorCoinChartQuery({ id, ...months, interval: '30d', enabled: Boolean(months) });
  const queries = [dayQuery, monthsQuery];

  const today = readPrices(firstCoin);
  const [firstRow] = dayQuery.data ?? [];
  const pastPrices = firstRow ? readPastPrices(firstRow) : null;
  const buyPrices = isToday ? today : pastPrices;
  const monthlyPrices = (monthsQuery.data ?? [])
    .filter(([time]) => months && Number(time) >= months.from && Number(time) <= months.to)
    .map(readPastPrices)
    .filter(isKnown);

  const result = calculateInvestment(
    [
      { amount: input.amountVol, unit: input.amountBuyIndex, prices: [buyPrices].filter(isKnown) },
      // in the month of the first purchase there is none to add yet
      { amount: months ? input.amountInvestVol : '', unit: input.amountInvestIndex, prices: monthlyPrices },
    ],
    today,
  );
  return {
    result,
    isFetching: queries.some((query) => query.isFetching),
    hasFailed: queries.some((query) => query.isError),
    retry: () => queries.filter((query) => query.isError).forEach((query) => void query.refetch()),
  };
};
