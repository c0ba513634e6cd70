import { access } from 'node:fs/promises';

import { openBrowser } from './browser.ts';
import { webBuild } from './servers.ts';

/** What is missing for all journeys is said once, instead of by each. */
export const globalSetup = async () => {
  await access(webBuild);
  const browser = await openBrowser();
  await browser.close();
};
