/*
 * Binds the shared `ProviderSection` to gold platforms by adding the texts, the limit, the card
 * and the way to the full list. It loads nothing itself: the section's state comes in through the
 * props.
 */
import { useTranlator } from '@/core/language/language';
import { ProviderSection } from '@/features/exchange';
import type { Navigation } from '@/ui/navigation/routes';
import type { SectionState } from '@/ui/states/useSection';

import type { GoldPlatformRecord } from '../models';
import { HOME_GOLD_PLATFORMS_LIMIT } from '../queries';
import { HomeGoldPlatformCard } from './HomeGoldPlatformCard';

/**
 * Everything but `navigation` is passed on untouched, so a new field of `SectionState` reaches the
 * section without a change here.
 */
type Props = SectionState<GoldPlatformRecord> & { navigation: Navigation };

/** The first gold platforms on the home tab. */
export const HomeGoldPlatforms = ({ navigation, ...state }: Props) => {
  const { value } = useTranlator();
  return (
    <ProviderSection
      {...state}
      title={value.home_gold_platforms_title}
      errorMessage={value.home_gold_platforms_error}
      viewAllLabel={value.home_view_all_gold_platforms}
      onViewAll={() => navigation.navigate('HomeGoldPlatformsList')}
      limit={HOME_GOLD_PLATFORMS_LIMIT}
      renderCard={(item) => <HomeGoldPlatformCard key={item.id} item={item} />}
    />
  );
};
