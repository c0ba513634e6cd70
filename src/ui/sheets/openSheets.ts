import { useEffect, useSyncExternalStore } from 'react';

let openSheets = 0;
const listeners = new Set<() => void>();

const count = (change: 1 | -1) => {
  openSheets += change;
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Counts whoever uses it as an open sheet. */
export const useCountSheet = () =>
  useEffect(() => {
    count(1);
    return () => count(-1);
  }, []);

/** Sheets lie above all pages, which are out of reach meanwhile. */
export const useHasOpenSheet = () => useSyncExternalStore(subscribe, () => openSheets > 0);
