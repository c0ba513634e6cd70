/**
 * An id, slug or user name as one segment of a request path. A segment of dots would ask for another path: it gets a
 * name that no server knows.
 */
export const pathSegment = (idOrSlug: string | number) => {
  const segment = encodeURIComponent(idOrSlug);
  return /^\.{1,2}$/.test(segment) ? segment.replaceAll('.', '%252E') : segment;
};
