import { useQuery } from '@/data/cache/queries';

import type { PortfoModel } from './models';
import { getDefaultPortfolioQueryOptions, getPortfolioDetailQueryOptions } from './queries';

/** The last record of a portfolio that any page has fetched: the one that was handed on grows old. */
export const useNewestPortfolio = (handedOn: PortfoModel) => {
  const queries = [
    useQuery({ ...getDefaultPortfolioQueryOptions(), enabled: false }),
    useQuery({ ...getPortfolioDetailQueryOptions(handedOn.id), enabled: false }),
  ];
  const [newest] = queries
    .filter(({ data }) => data?.id === handedOn.id)
    .sort((one, other) => other.dataUpdatedAt - one.dataUpdatedAt);
  return newest?.data ?? handedOn;
};
