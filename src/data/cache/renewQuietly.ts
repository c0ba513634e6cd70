import type { Query, QueryKey, QueryOptions } from '@tanstack/react-query';

import { isNotFound } from '@/data/requests/errors';

import { queryClient } from './queryClient';

/** What is put back when a quiet fetch fails: its query's status and error, found by the mark in `fetchMeta`. */
const former = new WeakMap<object, Partial<Query['state']>>();

/** The quiet fetches of what has never come. Their queries look as before, so that "try again" stays. */
const hidden = new WeakMap<Query, Promise<boolean>>();

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated') return;
  const { query, action } = event;
  // what somebody else has asked for since bears no such mark, and fails as usual
  const state = former.get(query.state.fetchMeta ?? {});
  if (action.type === 'error' && state) {
    const { error } = action;
    // what is gone says so, until the server says something else
    const isTold = isNotFound(error) || isNotFound(state.error);
    // what has changed on the server is asked for until it has come
    const fetchFailureReason = state.fetchFailureReason ?? error;
    query.setState({ ...state, fetchFailureReason, ...(isTold && { status: 'error', error }) });
  }
  if (action.type !== 'fetch' || query.state.data !== undefined) return;
  if (state) query.setState({ ...state, fetchMeta: query.state.fetchMeta, fetchStatus: 'idle' });
  else if (hidden.has(query)) void query.cancel({ silent: true });
});

/** Asks anew. A query that cannot be renewed stays as it was, and only the caller is told. */
export const fetchQuietly = (query: Query, options?: QueryOptions, cancelRefetch = false) => {
  const underWay = hidden.get(query);
  if (underWay && query.state.data === undefined) return underWay;

  const { data, status, error, errorUpdatedAt, fetchFailureReason, isInvalidated, fetchMeta } = query.state;
  const mark = {};
  former.set(mark, { status, error, errorUpdatedAt, fetchFailureReason, isInvalidated, fetchMeta });
  const usual: QueryOptions = query.observers[0]?.options ?? query.options;
  const outcome = query.fetch({ ...usual, retry: false, ...options }, { meta: mark, cancelRefetch }).then(
    () => true,
    () => false,
  );
  // a query keeps those of its last fetch
  void outcome.then(() => query.setOptions(usual));
  if (data === undefined) {
    hidden.set(query, outcome);
    void outcome.finally(() => hidden.delete(query));
  }
  return outcome;
};

/** Asks anew, or waits for what is on its way. */
export const fetchAgain = (query: Query, isQuiet: boolean) =>
  isQuiet ? fetchQuietly(query) : query.fetch().catch(() => {});

/** Asks anew for what screens show under the key, also when older answers are on their way. Tells whether all has come. */
export const renewQuietly = async (queryKey: QueryKey) => {
  const queries = queryClient.getQueryCache().findAll({ queryKey, type: 'active' });
  const renewals = await Promise.all(queries.map((query) => fetchQuietly(query, undefined, true)));
  return renewals.length > 0 && renewals.every(Boolean);
};
