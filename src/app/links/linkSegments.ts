const cutQuery = (link: string) => link.replace(/[?#].*$/s, '');

/** Addresses carry Persian names in percent form. */
const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

/** The last part of the link's path, where there is a path. */
export const readLastSegment = (link: string) => {
  const path = cutQuery(link).replace(/^.*:\/\//s, '');
  const segment = /\/([^/]+)\/?$/.exec(path)?.[1];
  return segment && decode(segment);
};

/** The coin in a link of the coin widget: ".../openWidget/bitcoin". */
export const readWidgetCoin = (link: string) => {
  if (!readLastSegment(link) || !/openWidget|open_widget/.test(link)) return undefined;
  const segment = /\/[^/]+\/([^/]+)$/.exec(cutQuery(link))?.[1];
  return segment && decode(segment);
};
