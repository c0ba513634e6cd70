import type { Query, QueryKey, QueryOptions } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** By the mark of a quiet fetch: how its query was before, but for the data, which may have changed meanwhile. */
const former = new WeakMap<object, Partial<Query['state']>>();

// what somebody else has asked for since bears no such mark, and fails as usual
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'error') return;
  const state = former.get(event.query.state.fetchMeta ?? {});
  if (state) event.query.setState(state);
});

/** Asks anew. A query that cannot be renewed stays as it was, and only the caller is told. */
export const fetchQuietly = (query: Query, options?: QueryOptions, cancelRefetch = false) => {
  const { status, error, errorUpdatedAt, isInvalidated, fetchMeta } = query.state;
  const mark = {};
  former.set(mark, { status, error, errorUpdatedAt, isInvalidated, fetchMeta });
  return query.fetch(options, { meta: mark, cancelRefetch }).then(
    () => true,
    () => false,
  );
};

/** Asks anew for what screens show under the key, also when older answers are on their way. Tells whether all has come. */
export const renewQuietly = async (queryKey: QueryKey) => {
  const queries = queryClient.getQueryCache().findAll({ queryKey, type: 'active' });
  const renewals = await Promise.all(queries.map((query) => fetchQuietly(query, undefined, true)));
  return renewals.length > 0 && renewals.every(Boolean);
};
