import { useTranlator } from '@/core/language/language';
import { useFilterQuery } from '@/data/remoteConfig';
import type { Navigation } from '@/ui/navigation/routes';
import { hasScreen } from '@/ui/navigation/screens';

import type { ExchangeListRequest } from '../listConfig';
import { useExchangeList } from '../queries';
import { HomeExchangeCard } from './HomeExchangeCard';
import { ProviderList } from './ProviderList';

type Props = { request: ExchangeListRequest; navigation: Navigation };

/** The exchanges of one quick filter. */
export const ExchangeList = ({ request, navigation }: Props) => {
  const { value } = useTranlator();
  const { refetch: refetchConfig } = useFilterQuery();
  const { query, rows } = useExchangeList(request);
  const open = (idOrSlug: number) => () => navigation.navigate('ExchangeDetail', { idOrSlug });
  return (
    <ProviderList
      query={query}
      rows={rows}
      errorText={value.home_market_list_error}
      refresh={() => Promise.allSettled([refetchConfig(), query.refetch()])}
      renderCard={(item) => (
        <HomeExchangeCard item={item} onPress={hasScreen('ExchangeDetail') ? open(item.id) : undefined} />
      )}
    />
  );
};
