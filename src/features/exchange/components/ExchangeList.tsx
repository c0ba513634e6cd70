import { useTranlator } from '@/core/language/language';
import { useFilterQuery } from '@/data/remoteConfig';

import type { ExchangeListRequest } from '../listConfig';
import { useExchangeList } from '../queries';
import { HomeExchangeCard } from './HomeExchangeCard';
import { ProviderList } from './ProviderList';

/** The exchanges of one quick filter. */
export const ExchangeList = ({ request }: { request: ExchangeListRequest }) => {
  const { value } = useTranlator();
  const { refetch: refetchConfig } = useFilterQuery();
  const { query, rows } = useExchangeList(request);
  return (
    <ProviderList
      query={query}
      rows={rows}
      errorText={value.home_market_list_error}
      refresh={() => Promise.allSettled([refetchConfig(), query.refetch()])}
      renderCard={(item) => <HomeExchangeCard item={item} />}
    />
  );
};
