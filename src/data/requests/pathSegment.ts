/** An id, slug or user name as one segment of a request path. */
export const pathSegment = (idOrSlug: string | number) => encodeURIComponent(idOrSlug);
