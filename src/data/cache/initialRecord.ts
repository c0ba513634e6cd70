import { createContext, use } from 'react';

/** Around a page that may be a former user's: its record stays out of the cache of whoever has signed in since. */
export const ForeignPage = createContext(false);

/** As `initialData`: the record with which a page was opened. */
export const useInitialRecord = <Record>(record: Record) => {
  const isForeign = use(ForeignPage);
  return () => (isForeign ? undefined : record);
};
