import { useTranlator } from '@/core/language/language';
import type { Navigation } from '@/ui/navigation/routes';
import type { SectionState } from '@/ui/states/useSection';

import type { ExchangeListRow } from '../models';
import { HomeExchangeCard } from './HomeExchangeCard';
import { ProviderSection } from './ProviderSection';

type Props = SectionState<ExchangeListRow> & { navigation: Navigation };

/** The recommended exchanges on the home tab. */
export const HomeExchanges = ({ navigation, ...state }: Props) => {
  const { value } = useTranlator();
  return (
    <ProviderSection
      {...state}
      title={value.home_exchanges_title}
      errorMessage={value.home_exchanges_error}
      viewAllLabel={value.home_view_all_exchanges}
      onViewAll={() => navigation.navigate('HomeExchangesList')}
      limit={10}
      renderCard={(item) => <HomeExchangeCard key={item.id} item={item} />}
    />
  );
};
