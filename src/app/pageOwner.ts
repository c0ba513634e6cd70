/**
 * Whose things a page may hold: a user's by their id or, until their profile has come, by their sign-in. Undefined while
 * only guests have used it.
 */
export type PageOwner = number | AbortSignal | undefined;

/** Whoever uses the phone now; the id is 0 until it is known. */
export type Visitor = { session: AbortSignal; isSignedIn: boolean; id: number };

type Reception = {
  owner: PageOwner;
  /** Another user has come: nothing of the former one stays. */
  beginsAnew?: boolean;
  /** Nobody knows yet whether another user has come. */
  isWithheld?: boolean;
};

/** What a page is to its visitor. A sign-in that has ended leaves it to its user, who may come back. */
export const receiveVisitor = (owner: PageOwner, { session, isSignedIn, id }: Visitor): Reception => {
  if (!isSignedIn) return { owner };
  const visitor = id || session;
  if (owner === undefined || owner === session || owner === visitor) return { owner: visitor };
  return id ? { owner: visitor, beginsAnew: true } : { owner, isWithheld: true };
};
