import { config } from '@/core/config';

// Short links lead to wherever the maker's accounts are: a move needs no new version of the app.
const { siteHost, shortLinkHost } = config;

export const links = {
  terms: { fa: `${siteHost}/terms-of-service/`, en: `${siteHost}/privacy-policy-en/` },
  about: `${siteHost}/aboutus`,
  support: `${shortLinkHost}/support`,
  telegram: `${shortLinkHost}/telegram`,
  instagram: `${shortLinkHost}/instagram`,
  twitter: `${shortLinkHost}/x`,
  youtube: `${shortLinkHost}/youtube`,
};
