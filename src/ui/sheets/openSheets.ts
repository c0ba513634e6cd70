import { useEffect, useState, useSyncExternalStore } from 'react';

import { createListeners } from '@/core/utils/listeners';

let openSheets: object[] = [];
const { subscribe, tell } = createListeners();

const change = (next: object[]) => {
  openSheets = next;
  tell();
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
