/** Gives the same record when it is not concerned, otherwise a copy. */
export type Patch = (record: object) => object;

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/**
 * The value with every record in it patched, however deep. What holds none that changes stays the same object, so that
 * nothing else is drawn again.
 */
export const patchRecords = <Value>(value: Value, patch: Patch): Value => {
  if (!isObject(value)) return value;
  const record = patch(value) as Value & object;
  let result = record;
  for (const name in record) {
    const part = record[name];
    if (!isObject(part)) continue;
    const patched = patchRecords(part, patch);
    if (patched === part) continue;
    if (result === value) result = (Array.isArray(value) ? [...value] : { ...value }) as Value & object;
    result[name] = patched;
  }
  return result;
};
