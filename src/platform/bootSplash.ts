import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

import type { BootSplash } from './bootSplash.types';

export const bootSplash: BootSplash = {
  keep: () => {
    // not there when the app is started again from within
    preventAutoHideAsync().catch(() => {});
    setOptions({ fade: true, duration: 250 });
  },
  hide: async () => hide(),
};
