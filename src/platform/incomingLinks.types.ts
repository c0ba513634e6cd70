/** Links of other apps, of the browser and of the home-screen widget that open this app. */
export type IncomingLinks = {
  /** The link that started the app. */
  getInitial: () => Promise<string | null>;
  onLink: (listener: (link: string) => void) => () => void;
};
