import type { LinkingOptions } from '@react-navigation/native';

import type { Routes } from '@/ui/navigation/routes';

const address = (location.pathname + location.search).slice(1);

/**
 * The browser's back button leaves a page. The address stays, so that a reload starts the app as a phone would. It is
 * only written in another way for each number of pages ("/", "/./", …): by that the history finds its way back when
 * several pages close at once.
 */
export const browserHistory: LinkingOptions<Routes> = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: ({ routes }) => `/${'./'.repeat(routes.length - 1)}${address}`,
};
