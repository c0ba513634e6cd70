/*
 * Turns a found result into the navigation that its press performs. Both functions return a
 * handler instead of navigating at once, so rows can call them while rendering and pass the
 * outcome on as onPress.
 */
import { useNavigation } from '@react-navigation/native';

import type { CollectionName } from '../collections';
import type { SearchPlaceResult, SearchTextResult } from '../models';

/** Where a press on a result leads; undefined where it leads nowhere. */
export const useOpenResult = () => {
  const navigation = useNavigation();
  return {
    openText: (collection: CollectionName, { id, title, url }: SearchTextResult) => {
      if (collection === 'news') return () => navigation.navigate('BreakingDetail', { item: { id, title } });
      if (collection === 'article') return () => navigation.navigate('BlogDetail', { item: { id } });
      // Whatever is neither news nor an article opens by its address; without one the row becomes
      // disabled.
      return url ? () => navigation.navigate('TrendsDetail', { url, title }) : undefined;
    },
    openPlace:
      (collection: CollectionName, { id: idOrSlug }: SearchPlaceResult) =>
      () =>
        collection === 'exchange'
          ? navigation.navigate('ExchangeDetail', { idOrSlug })
          : navigation.navigate('GoldPlatformDetail', { idOrSlug }),
  };
};
