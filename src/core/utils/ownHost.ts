export const escapePattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * The domain of the app's site and all below it, as a part of a pattern. Nothing without a secure site, as with the
 * local back-end.
 */
export const getOwnHostPattern = (site: string) => {
  const [, domain] = /^https:\/\/(?:www\.)?([^/:]+)/i.exec(site) ?? [];
  return domain && `(?:[a-z\\d-]+\\.)*${escapePattern(domain)}`;
};
