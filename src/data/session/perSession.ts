import { currentSession } from './owner';

/** Something that every signed-in user has for themselves; it goes with the sign-in. */
export const perSession = <Value>(create: () => Value) => {
  const values = new WeakMap<AbortSignal, Value>();
  return () => {
    const session = currentSession();
    const value = values.get(session) ?? create();
    values.set(session, value);
    return value;
  };
};
