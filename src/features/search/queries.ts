/*
 * Connects the search to the query cache, with one hook for the collections on offer, one for
 * everything in a single collection and one for the first results of several. The API key and the
 * configured collections both come from the filter query, so neither search runs before that query
 * has delivered a key.
 */
import { keepPreviousData } from '@tanstack/react-query';

import { useTranlator } from '@/core/language/language';
import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { useFilterQuery } from '@/data/remoteConfig';

import { apiMultiSearch, apiSearchCollection } from './api';
import { resolveSearchCollections, type SearchCollectionSpec } from './collections';

/**
 * Falsy as long as the filter query has no key, which keeps both searches below disabled.
 */
const useApiKey = () => useFilterQuery().data?.search_public_api_key ?? '';

export const useSearchCollections = () => {
  const { language } = useTranlator();
  // Before the filter query has data this passes undefined, so the built-in list applies until a
  // configured one arrives.
  return resolveSearchCollections(useFilterQuery().data?.search_collections, language);
};

export const useSearchCollectionQuery = (spec: SearchCollectionSpec, query: string) => {
  const apiKey = useApiKey();
  const { collection, preset } = spec;
  return useQuery({
    queryKey: QUERY_KEYS.public.searchCollection({ collection, preset, query }),
    queryFn: () => apiSearchCollection({ apiKey, query, ...spec }),
    enabled: Boolean(apiKey),
    ...keepFor(STALE.MINUTES.FIVE),
    ...figures,
  });
};

/** The first results of all collections. Those of the former text stay until the new ones have come. */
export const useMultiSearchQuery = (collections: SearchCollectionSpec[], query: string, isOn: boolean) => {
  const { language } = useTranlator();
  const apiKey = useApiKey();
  // The titles stay out of the query key, so a title that changes by itself does not cause a new
  // search.
  const searched = collections.map(({ collection, preset }) => ({ collection, preset }));
  return useQuery({
    queryKey: QUERY_KEYS.public.multiSearch({ query, language, collections: searched }),
    queryFn: () => apiMultiSearch({ apiKey, query, collections }),
    enabled: isOn && Boolean(apiKey) && collections.length > 0,
    // what shows before anything is typed is asked for once
    ...keepFor(query ? STALE.MINUTES.FIVE : Infinity),
    ...figures,
    placeholderData: keepPreviousData,
  });
};
