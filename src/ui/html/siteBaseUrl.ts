import { config } from '@/core/config';

/** Relative addresses in HTML begin here, unless a screen knows better. */
export const SITE_BASE_URL = `${config.siteHost}/`;
