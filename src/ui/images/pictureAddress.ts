/** Any other text is never loaded as a picture. */
export const isPictureAddress = (value: unknown): value is string =>
  typeof value === 'string' && /^(http|data:image|file:\/\/)/.test(value);

/** The first picture address in whatever shape the server sent: a text, or a record or list that holds one. */
export const findPictureAddress = (
  source: unknown,
  maxDepth = 8,
  seen: Set<unknown> = new Set(),
): string | undefined => {
  if (isPictureAddress(source)) return source;
  if (typeof source !== 'object' || source === null || maxDepth <= 0 || seen.has(source)) return undefined;
  seen.add(source);
  for (const value of Object.values(source)) {
    const found = findPictureAddress(value, maxDepth - 1, seen);
    if (found) return found;
  }
  return undefined;
};
