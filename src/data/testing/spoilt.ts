const wrongValues = [null, 'text', 7, true, [], ['text'], { record: {} }];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The reply again and again, each time with one field or entry, at any depth, of a wrong kind. */
const spoil = (reply: unknown): unknown[] => {
  if (Array.isArray(reply)) {
    return reply.flatMap((entry, place) => listOthers(entry).map((other) => reply.with(place, other)));
  }
  if (!isRecord(reply)) return [];
  return Object.entries(reply).flatMap(([name, value]) =>
    listOthers(value).map((other) => ({ ...reply, [name]: other })),
  );
};

const listOthers = (value: unknown) => [...wrongValues, ...spoil(value)];

const listMisread = (value: unknown, sound: unknown, path: string): string[] => {
  if (value === undefined || value === null || sound === undefined || sound === null) return [];
  if (Array.isArray(sound) && Array.isArray(value)) {
    return value.flatMap((entry, place) => listMisread(entry, sound[0], `${path}[${place}]`));
  }
  if (isRecord(sound) && isRecord(value)) {
    return Object.keys(value).flatMap((name) => listMisread(value[name], sound[name], `${path}.${name}`));
  }
  // an id may be a number or a text
  if (typeof sound === 'string' && typeof value === 'number' && path.endsWith('id')) return [];
  const isFigure = typeof sound === 'number' && typeof value === 'string' && Number.isFinite(Number(value));
  const isSame = typeof value === typeof sound && Array.isArray(value) === Array.isArray(sound);
  return isSame || isFigure ? [] : [`${path}: ${JSON.stringify(value)}`];
};

/**
 * Feeds a model a sound reply, then the same with each field spoilt in turn, and lists where what it reads is of another
 * kind than in the sound one. What is absent is fine; a model that throws is not. An id that may be a number or a text is a
 * text in the sound reply.
 */
export const findMisread = (read: (reply: unknown) => unknown, reply: unknown) => {
  const sound = read(reply);
  return [...new Set(spoil(reply).flatMap((other) => listMisread(read(other), sound, '')))];
};
