import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** Asks anew for what screens show under the key. What cannot be renewed stays as it was, and only the caller is told. */
export const renewQuietly = async (queryKey: QueryKey) => {
  const queries = queryClient.getQueryCache().findAll({ queryKey, type: 'active' });
  const renewals = queries.map(async (query) => {
    const { state } = query;
    try {
      await query.fetch();
      return true;
    } catch {
      query.setState({ ...state, fetchStatus: 'idle' });
      return false;
    }
  });
  return (await Promise.all(renewals)).every(Boolean);
};
