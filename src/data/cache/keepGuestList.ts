import { hashKey, type Query, type QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** What each `placeholderData` of this file shows. */
const kept = new WeakMap<object, unknown>();

/**
 * As `placeholderData`: whoever signs in while they read goes on where they were. Never the other way round, for guests
 * see no marks of a user.
 */
export const keepGuestList = (guestKey: QueryKey) => {
  const keep = <Data>(former: Data | undefined, query?: Pick<Query, 'queryHash'>) => {
    const data = query?.queryHash === hashKey(guestKey) ? former : undefined;
    kept.set(keep, data);
    return data;
  };
  return keep;
};

/** The library shows it only until the first try has failed. From then on it is the user's old data, to be renewed. */
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'error' || event.query.state.data !== undefined) return;
  const placeholders = event.query.observers.map(({ options }) => kept.get(options.placeholderData as object));
  const data = placeholders.find((each) => each !== undefined);
  if (data !== undefined) event.query.setState({ data });
});
