import { useSyncExternalStore } from 'react';

import { createListeners } from '../utils/listeners';

export type SettingsChange<Settings> = Partial<Settings> | ((current: Settings) => Settings);

type Options<Settings> = {
  initial: Settings;
  save: (next: Settings, former: Settings) => void;
  /** Drops a change that alters nothing: it is neither saved nor announced. */
  skipUnchanged?: boolean;
};

/** Choices of the user that any component reads and changes without a provider. */
export const createSettings = <Settings extends object>({ initial, save, skipUnchanged }: Options<Settings>) => {
  let current = initial;
  const { subscribe, tell } = createListeners();

  const get = () => current;

  const update = (change: SettingsChange<Settings>) => {
    const former = current;
    const next = typeof change === 'function' ? change(former) : { ...former, ...change };
    const isUnchanged = (Object.keys(next) as (keyof Settings)[]).every((name) => next[name] === former[name]);
    if (skipUnchanged && isUnchanged) return;
    current = next;
    save(next, former);
    tell();
  };

  /** Redraws the component only when this field changes. */
  const useField = <Name extends keyof Settings>(name: Name) => useSyncExternalStore(subscribe, () => current[name]);

  return { get, subscribe, update, useField };
};
