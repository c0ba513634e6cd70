import { NavigationContext } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { use, useEffect, useEffectEvent } from 'react';

import { queryClient } from './queryClient';
import { useOnReturn } from './useOnReturn';

/** Runs when the page is seen again, the app with it, or when the network is back, unless the query is fresh. */
export const useWhenStale = (queryKey: QueryKey, renew: () => unknown) => {
  const page = use(NavigationContext);
  const renewStale = () => {
    if (page?.isFocused() !== false && queryClient.getQueryCache().find({ queryKey })?.isStale()) void renew();
  };
  const onFocus = useEffectEvent(renewStale);
  useEffect(() => page?.addListener('focus', () => onFocus()), [page]);
  useOnReturn(renewStale);
};
