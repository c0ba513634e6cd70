// no arrow: the app extends some as classes
function nothing() {}

/** Has the members given, and for every other name a method that does nothing. */
export const answerAnything = (members: object = {}): object =>
  new Proxy(members as Record<string, unknown>, {
    get: (known, name) => {
      if (name in known || typeof name !== 'string' || name === 'then' || name === 'toJSON')
        return known[name as string];
      return nothing;
    },
  });

/** A method that always ends with the value. */
export const answer =
  <Value>(value?: Value) =>
  () =>
    Promise.resolve(value);
