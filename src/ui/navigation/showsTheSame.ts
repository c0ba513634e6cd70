import { readKey, readRecord } from '@/data/requests/readers';

/** A record counts by its id. */
const identify = (value: unknown) => String(readKey(value) ?? readKey(readRecord(value).id) ?? JSON.stringify(value));

/** Whether a page that was opened with the first parameters shows what the others ask for. */
export const showsTheSame = (open: object = {}, wanted: object = {}) =>
  Object.entries(wanted).every(
    // what a page calls back says nothing about what it shows
    ([name, value]) => typeof value === 'function' || identify(value) === identify(readRecord(open)[name]),
  );
