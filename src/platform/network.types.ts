/** Tells of every change whether the phone can reach the internet: whether `server` answers. Gives back how to stop. */
export type OnNetworkChange = (listener: (isOnline: boolean) => void, server: string) => () => void;
