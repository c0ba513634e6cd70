/** What Google calls the builds of this app. Empty where nobody has registered them. */
export type GoogleClients = { web: string; ios: string };

/** The account that was chosen. All that Google tells about it goes to the server. */
export type GoogleRecord = { user: { id?: string; email?: string; name?: string | null } };

export type GoogleSignInOutcome =
  | { type: 'success'; user: GoogleRecord }
  | { type: 'cancelled' }
  /** Another sign-in is open already. */
  | { type: 'inProgress' }
  | { type: 'error'; reason: 'playServices' | 'unknown' };
