/** The picture with which the phone covers the starting app. */
export type BootSplash = { keep: () => void; hide: () => Promise<void> };
