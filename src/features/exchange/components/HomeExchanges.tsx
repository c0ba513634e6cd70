import { useTranlator } from '@/core/language/language';
import type { Navigation } from '@/ui/navigation/routes';
import { hasScreen } from '@/ui/navigation/screens';
import type { SectionState } from '@/ui/states/useSection';

import type { ExchangeListRow } from '../models';
import { HomeExchangeCard } from './HomeExchangeCard';
import { ProviderSection } from './ProviderSection';

type Props = SectionState<ExchangeListRow> & { navigation: Navigation };

/** The recommended exchanges on the home tab. */
export const HomeExchanges = ({ navigation, ...state }: Props) => {
  const { value } = useTranlator();
  const open = (idOrSlug: number) => () => navigation.navigate('ExchangeDetail', { idOrSlug });
  return (
    <ProviderSection
      {...state}
      title={value.home_exchanges_title}
      errorMessage={value.home_exchanges_error}
      viewAllLabel={value.home_view_all_exchanges}
      onViewAll={hasScreen('HomeExchangesList') ? () => navigation.navigate('HomeExchangesList') : undefined}
      limit={10}
      renderCard={(item) => (
        <HomeExchangeCard key={item.id} item={item} onPress={hasScreen('ExchangeDetail') ? open(item.id) : undefined} />
      )}
    />
  );
};
