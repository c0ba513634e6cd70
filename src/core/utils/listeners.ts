/** For values outside React that components follow with `useSyncExternalStore`. */
export const createListeners = () => {
  const listeners = new Set<() => void>();
  return {
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** To be called after each change. */
    tell: () => listeners.forEach((listener) => listener()),
  };
};
