import { hashKey, type Query, type QueryKey } from '@tanstack/react-query';

/**
 * As `placeholderData`: whoever signs in while they read goes on where they were. Never the other way round, for guests
 * see no marks of a user.
 */
export const keepGuestList =
  (guestKey: QueryKey) =>
  <Data>(former: Data | undefined, query?: Pick<Query, 'queryHash'>) =>
    query?.queryHash === hashKey(guestKey) ? former : undefined;
