import { createContext, type ReactNode, use, useState } from 'react';

/** Remembers which list row is swiped open, in the whole app, and closes it when another one opens or a list moves. */
const createSwipeRegistry = () => {
  const rows = new Map<string, Set<() => void>>();
  let currentKey = '';
  let previousKey = '';

  return {
    getCurrentKey: () => currentKey,
    setCurrentKey: (key: string) => {
      if (key === currentKey) return;
      previousKey = currentKey;
      currentKey = key;
      rows.get(previousKey)?.forEach((close) => close());
    },
    resetSwipe: () => {
      if (!currentKey && !previousKey) return;
      currentKey = '';
      previousKey = '';
      rows.forEach((closers) => closers.forEach((close) => close()));
    },
    registerSwipeable: (key: string, close: () => void) => {
      const closers = rows.get(key) ?? new Set();
      rows.set(key, closers.add(close));
      return () => void closers.delete(close);
    },
  };
};

const SwipeContext = createContext(createSwipeRegistry());

export const SwipeProvider = ({ children }: { children: ReactNode }) => {
  const [registry] = useState(createSwipeRegistry);
  return <SwipeContext value={registry}>{children}</SwipeContext>;
};

export const useSwipeContext = () => use(SwipeContext);
