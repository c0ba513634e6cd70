/**
 * A query's result with fields of its own. Each field of the result is read only when it is asked for, so that a screen
 * redraws only for those that it uses.
 */
export const withQueryFields = <Query extends object, Extra extends object>(query: Query, extra: Extra) => {
  const result = {};
  for (const field of Object.keys(query)) {
    Object.defineProperty(result, field, {
      get: () => query[field as keyof Query],
      enumerable: true,
      configurable: true,
    });
  }
  return Object.defineProperties(result, Object.getOwnPropertyDescriptors(extra)) as Omit<Query, keyof Extra> & Extra;
};
