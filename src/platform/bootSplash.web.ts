import type { BootSplash } from './bootSplash.types';

export const bootSplash: BootSplash = { keep: () => {}, hide: async () => {} };
