const fixed = new Map<PropertyKey, unknown>([
  ['then', undefined],
  ['$$typeof', undefined],
  ['length', 0],
  [Symbol.toPrimitive, () => 0],
  [Symbol.iterator, () => [].values()],
]);

function nothing() {}
/** Can be called, made and read, and always gives itself: nothing is drawn. */
const anything: object = new Proxy(nothing, {
  get: (_, name) => (fixed.has(name) ? fixed.get(name) : anything),
  set: () => true,
  apply: () => anything,
  construct: () => anything,
});

export const RNSkiaModule = {
  install: () => {
    Object.assign(globalThis, { SkiaApi: anything, SkiaViewApi: anything });
    return true;
  },
};
