import { IDEA_DIRECTIONS, Lists, type SelectEntry } from './models';
import { useSelectExchangesQuery, useSelectTimeframesQuery } from './queries';

/** The entries of a list. Coins and pairs have no source here. */
export const useSelectEntries = (status: number, exchangeName?: string) => {
  const exchanges = useSelectExchangesQuery({ enabled: status === Lists.Exchanges });
  const timeframes = useSelectTimeframesQuery({ exchangeName, enabled: status === Lists.Times });
  const sources: Record<number, SelectEntry[] | undefined> = {
    [Lists.Types]: IDEA_DIRECTIONS,
    [Lists.Exchanges]: exchanges.data,
    [Lists.Times]: timeframes.data,
  };
  return {
    entries: sources[status] ?? [],
    isLoading: exchanges.isFetching || timeframes.isFetching,
    retry: () => {
      if (status === Lists.Exchanges) void exchanges.refetch();
      else if (exchangeName) void timeframes.refetch();
    },
  };
};
