import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { HomeCategories } from '@/features/categories';
import { HomeExchanges, useHomeExchanges } from '@/features/exchange';
import { HomeGoldPlatforms, useHomeGoldPlatforms } from '@/features/goldPlatforms';
import { SkeletonGroup } from '@/ui/loading/Skeleton';
import type { Navigation } from '@/ui/navigation/routes';
import { SectionBoundary } from '@/ui/states/SectionBoundary';
import { useSection } from '@/ui/states/useSection';

import { useHomeCategories } from '../queries';
import type { useReachedSections } from '../useReachedSections';

export type LowerSectionsHandle = { refetch: () => Promise<unknown> };

type Props = {
  ref: Ref<LowerSectionsHandle>;
  isFocused: boolean;
  reached: ReturnType<typeof useReachedSections>;
  navigation: Navigation;
};

/** What lies below the markets. Each section loads when it comes near the screen. */
export const LowerSections = ({ ref, isFocused, reached, navigation }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const exchanges = useHomeExchanges(isFocused && reached.count > 0);
  const goldPlatforms = useHomeGoldPlatforms(isFocused && reached.count > 1);
  const categories = useHomeCategories(isFocused && reached.count > 2);
  useImperativeHandle(ref, () => ({
    refetch: () => Promise.allSettled([exchanges.refetch(), goldPlatforms.refetch(), categories.refetch()]),
  }));

  const exchangeSection = useSection(exchanges, {
    isInView: isFocused,
    staleMessage: value.home_exchanges_cached_error,
  });
  const goldPlatformSection = useSection(goldPlatforms, {
    isInView: isFocused,
    staleMessage: value.home_gold_platforms_cached_error,
  });
  const categorySection = useSection(categories, {
    isInView: isFocused,
    staleMessage: value.home_categories_cached_error,
  });

  const sections = [
    <HomeExchanges key="exchanges" {...exchangeSection} navigation={navigation} />,
    <HomeGoldPlatforms key="goldPlatforms" {...goldPlatformSection} navigation={navigation} />,
    <HomeCategories key="categories" {...categorySection} navigation={navigation} />,
  ];
  return sections.map((section, index) => (
    <View key={section.key} onLayout={reached.measure(index + 1)}>
      <View style={[styles.band, { backgroundColor: color.COLOR_SURFACE_200 }]} />
      <SkeletonGroup paused={index >= reached.count || undefined}>
        <SectionBoundary>{section}</SectionBoundary>
      </SkeletonGroup>
    </View>
  ));
};

const styles = StyleSheet.create({ band: { height: 8 } });
