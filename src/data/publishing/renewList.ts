import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from '../cache/queryClient';
import { renewQuietly } from '../cache/renewQuietly';

/** Renews the list at which a writer is told to look, or else has it ask anew when it is next opened. */
export const renewList = (queryKey: QueryKey) => {
  void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  return renewQuietly(queryKey);
};
