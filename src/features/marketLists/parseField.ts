/*
 * Reads one filter of a market list from unknown data and returns a select field, a range field or
 * undefined. `parseField` checks the key and hands over to the reader of the type, which fills in
 * defaults for what is missing and refuses what could not work, such as a select without options.
 * The small readers for texts and ranges are shared with the parser of the whole configuration, so
 * presets and chips follow the same rules for a range.
 */
import { dedupeByKey } from '@/data/cache/paging';
import { readList, readNumber, readRecord } from '@/data/requests/readers';
import { readLabels } from '@/data/serverLists/labels';
import { parseQueryParams, readFilledText, readParameterName } from '@/data/serverLists/requestMode';

import type { MarketListField, RangeField, RangeValue, SelectField } from './models';

type Raw = Record<string, unknown>;

export const readTexts = (value: unknown) =>
  readList(value, (entry) => (typeof entry === 'string' ? entry : undefined));

/**
 * Equal ends are fine, and a range with one open end can never be upside down.
 */
const isUpsideDown = ({ min, max }: RangeValue) => min !== undefined && max !== undefined && min > max;

/**
 * `{ min: ' 3 ' }` becomes a range from 3 upwards, while `{ min: 'x' }` has no end left and `{
 * min: 2, max: 1 }` holds nothing; both give undefined.
 */
export const parseRangeValue = (value: unknown): RangeValue | undefined => {
  const record = readRecord(value);
  const range = { min: readNumber(record.min), max: readNumber(record.max) };
  const isEmpty = range.min === undefined && range.max === undefined;
  return isEmpty || isUpsideDown(range) ? undefined : range;
};

const parseOptions = (field: Raw, remoteConfig: unknown) => {
  const path = readFilledText(field.options_source)?.split('.') ?? [];
  // Options in the field itself win, even if they turn out to be no list. Otherwise "keys.tag" is
  // followed step by step through the remote configuration, and `readRecord` at each step lets a
  // path that breaks off end in undefined instead of throwing.
  const found = field.options ?? path.reduce((value, step) => readRecord(value)[step], remoteConfig);
  const excluded = readTexts(field.options_exclude);
  const options = readList(found, (entry) => {
    const option = readRecord(entry);
    const { value } = option;
    if (typeof value !== 'string' || excluded.includes(value)) return undefined;
    return { ...readLabels(option), value, default: option.default === true };
  });
  // The first of two equal values stays, so a default mark on the repeat is lost.
  return dedupeByKey(options, ({ value }) => value);
};

/**
 * An option whose parameters come out empty gets no entry, so the record tells which options have
 * parameters of their own.
 */
const parseOptionParams = (value: unknown) =>
  Object.fromEntries(
    Object.entries(readRecord(value))
      .map(([option, params]) => [option, parseQueryParams(params)] as const)
      .filter(([, params]) => Object.keys(params).length),
  );

const parseSelect = (field: Raw, key: string, remoteConfig: unknown): SelectField | undefined => {
  const options = parseOptions(field, remoteConfig);
  // A select without a single option offers no choice, and everything that names it is dropped
  // with it.
  if (!options.length) return undefined;
  return {
    ...readLabels(field),
    key,
    type: 'select',
    send: field.send === 'on_demand' || field.send === 'never' ? field.send : 'always',
    options,
    option_params: parseOptionParams(field.option_params),
    param: readParameterName(field.param),
  };
};

const parseRange = (field: Raw, key: string): RangeField | undefined => {
  const bounds = { min: readNumber(field.min), max: readNumber(field.max) };
  // Bounds are optional, but a lower one above the upper one leaves no value to choose.
  if (isUpsideDown(bounds)) return undefined;
  // Without names of their own the parameters are made from the key: "Cap" gives "minCap" and
  // "maxCap". The keys in `with_params` are not compared with the other fields here, since one
  // field is read at a time.
  return {
    ...readLabels(field),
    ...bounds,
    key,
    type: 'range',
    param_min: readParameterName(field.param_min) ?? `min${key}`,
    param_max: readParameterName(field.param_max) ?? `max${key}`,
    unit: field.unit === 'usd' || field.unit === 'percent' ? field.unit : 'number',
    integer: field.integer === true,
    presets: readList(field.presets, (entry) => {
      const preset = readRecord(entry);
      const value = parseRangeValue(preset.value);
      // A preset without a usable range is left out; the others keep their order.
      return value && { ...readLabels(preset), value };
    }),
    with_params: readTexts(field.with_params),
  };
};

/** One filter of a list; undefined when it cannot serve. Options may stand elsewhere in the remote configuration. */
export const parseField = (value: unknown, remoteConfig: unknown): MarketListField | undefined => {
  const field = readRecord(value);
  const key = readParameterName(field.key);
  // "sort" is reserved: chips name the order by it in the same record as the field keys.
  if (!key || key === 'sort') return undefined;
  if (field.type === 'select') return parseSelect(field, key, remoteConfig);
  return field.type === 'range' ? parseRange(field, key) : undefined;
};
