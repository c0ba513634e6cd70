/** Tells whether a screen reader is on, now and after each change, until the returned function is called. */
export type WatchScreenReader = (listener: (isOn: boolean) => void) => () => void;
