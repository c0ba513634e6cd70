import type { IncomingLinks } from './incomingLinks.types';

const listeners = new Set<(link: string) => void>();

declare global {
  interface Window {
    /** Opens the app with a link, from the console and in tests: `qevloraLink('qevlora://portfolio')`. */
    qevloraLink?: (link: string) => void;
  }
}
window.qevloraLink = (link) => listeners.forEach((listener) => listener(link));

export const incomingLinks: IncomingLinks = {
  getInitial: async () => location.href,
  onLink: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
