import { focusManager, type InfiniteData, onlineManager, type Query, QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';

import { config } from '@/core/config';
import { onNetworkChange } from '@/platform/network';

import { STALE } from './freshness';

/** The one cache of server data. Offline, requests fail instead of waiting, so that screens can say so. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnReconnect: true, retry: false },
    mutations: { networkMode: 'always' },
  },
});

/** The library marks whatever has failed as changed. A next page's failure says nothing about the pages that are there. */
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'error') return;
  if (event.query.state.fetchMeta?.fetchMore) event.query.setState({ isInvalidated: false });
});

/** A closed list that is marked as changed opens with one request: its later pages come again as it is read. */
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'invalidate' || event.query.getObserversCount()) return;
  const data = event.query.state.data as Partial<InfiniteData<unknown>> | undefined;
  if (!data?.pages || !data.pageParams) return;
  event.query.setState({ data: { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) } });
});

/** When the clock has been set back, what came "later" would count as fresh until the clock has caught up. */
const renewDataOfTheFuture = () =>
  queryClient.invalidateQueries({ predicate: ({ state }) => state.dataUpdatedAt > Date.now() });

/** Until the user comes back to the app. */
let leftAt: number | undefined;
let returnedAt = 0;

/** Whether they are figures that were more than a minute old when the user came back to the app. */
export const isOldFigure = ({ meta, state }: Pick<Query, 'meta' | 'state'>) =>
  Boolean(meta?.isFigure) && state.dataUpdatedAt < returnedAt - STALE.MINUTES.ONE;

/** Whoever shows them asks anew; covered pages do so when they are seen again. */
const markOldFigures = () => {
  returnedAt = Date.now();
  // what was under way would pass for an answer of now
  if (leftAt !== undefined && leftAt < returnedAt - STALE.MINUTES.ONE) {
    void queryClient.cancelQueries({ predicate: ({ meta }) => Boolean(meta?.isFigure) });
  }
  leftAt = undefined;
  void queryClient.invalidateQueries({ predicate: isOldFigure, refetchType: 'none' });
};

/** While a phone sleeps the timers stand still by which data on screen grow old. */
const noteTheTime = () => {
  for (const { observers } of queryClient.getQueryCache().getAll()) observers.forEach((each) => each.updateResult());
};

focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') {
      void renewDataOfTheFuture();
      markOldFigures();
      noteTheTime();
    } else leftAt ??= Date.now();
    setFocused(state === 'active');
  });
  return () => subscription.remove();
});

onlineManager.setEventListener((setOnline) => onNetworkChange(setOnline, config.dataHost));
