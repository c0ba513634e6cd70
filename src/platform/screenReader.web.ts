import type { WatchScreenReader } from './screenReader.types';

/** A browser does not tell. */
export const watchScreenReader: WatchScreenReader = () => () => {};
