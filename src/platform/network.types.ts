/** Tells of every change whether the phone can reach the internet. Gives back how to stop. */
export type OnNetworkChange = (listener: (isOnline: boolean) => void) => () => void;
