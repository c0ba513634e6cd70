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

export const useCountSheet = (open: boolean) =>
  useEffect(() => {
    if (!open) return undefined;
    count(1);
    return () => count(-1);
  }, [open]);

/** Sheets lie above all pages, which are out of reach meanwhile. */
export const useHasOpenSheet = () => useSyncExternalStore(subscribe, () => openSheets > 0);
