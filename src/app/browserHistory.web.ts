import type { LinkingOptions } from '@react-navigation/native';

import type { Routes } from '@/ui/navigation/routes';

const address = location.pathname + (location.search || '?');

/**
 * The browser's back button leaves a page. The address stays, so that a reload starts the app as a phone would; only one
 * "&" for each open page is added. By that the history finds its way back when several pages close at once.
 */
export const browserHistory: LinkingOptions<Routes> = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: ({ routes }) => address + '&'.repeat(routes.length),
};
