import { useEffect, useState, useSyncExternalStore } from 'react';

let openSheets: object[] = [];
const listeners = new Set<() => void>();

const change = (next: object[]) => {
  openSheets = next;
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Counts whoever uses it as an open sheet, and tells whether another one lies on it. */
export const useIsSheetCovered = () => {
  const [sheet] = useState(() => ({}));
  useEffect(() => {
    change([...openSheets, sheet]);
    return () => change(openSheets.filter((other) => other !== sheet));
  }, [sheet]);
  return useSyncExternalStore(subscribe, () => openSheets.includes(sheet) && openSheets.at(-1) !== sheet);
};

/** Sheets lie above all pages, which are out of reach meanwhile. */
export const useHasOpenSheet = () => useSyncExternalStore(subscribe, () => openSheets.length > 0);
