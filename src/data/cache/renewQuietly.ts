import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** Asks anew for what screens show under the key. What cannot be renewed stays as it was, and only the caller is told. */
export const renewQuietly = async (queryKey: QueryKey) => {
  const queries = queryClient.getQueryCache().findAll({ queryKey, type: 'active' });
  const renewals = queries.map(async (query) => {
    const { status, error, errorUpdatedAt, isInvalidated } = query.state;
    try {
      await query.fetch();
      return true;
    } catch {
      // not its data: they may have changed meanwhile
      query.setState({ status, error, errorUpdatedAt, isInvalidated, fetchStatus: 'idle' });
      return false;
    }
  });
  return (await Promise.all(renewals)).every(Boolean);
};
