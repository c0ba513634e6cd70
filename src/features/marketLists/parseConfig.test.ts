/*
 * Feeds damaged or partial descriptions to the parser and checks what is left of them. The first
 * tests call the parser directly and follow one broken part to whatever refers to it, such as a
 * chip, a toolbar item or a sheet entry. The last one takes the whole path a screen takes: resolve
 * the configuration, clean the state, press every chip, toggle every header column and build the
 * request for each state.
 */
import { DEFAULT_CRYPTO_MARKET_LIST_CONFIG } from './defaultConfigs';
import { getRowChangePeriod, sanitizeMarketListState } from './listState';
import { parseMarketListConfig } from './parseConfig';
import { applyQuickFilter } from './quickFilters';
import { buildMarketListRequest } from './request';
import { resolveMarketListConfig } from './resolveConfig';
import { getSortLabel, toggleHeaderSort } from './sorts';
import { remoteOptions } from './testing';

/**
 * The smallest description that parses, since a usable default request is the one part that must
 * be there.
 */
const request = { default: { endpoint: '/coins', pagination: { type: 'page' } } };
const option = (value: unknown) => ({ value });
const tag = { key: 'tag', type: 'select', options: [option('memes')] };
/**
 * The screen is spread last, so a test can put its own `request` in place of the shared one.
 */
const parse = (screen: object, remoteConfig?: unknown) =>
  parseMarketListConfig({ request, ...screen }, remoteConfig, 'server');

// Text that reads as a number counts as one, so '1' passes while '1.1' is above 1 and is refused.
// What cannot be read as a number, like 'new', is taken for version 1.
it.each([
  [1, true],
  ['1', true],
  [0, true],
  [undefined, true],
  ['new', true],
  [2, false],
  ['1.1', false],
])('version %p is understood: %p', (version, isUnderstood) => {
  expect(Boolean(parse({ version }))).toBe(isUnderstood);
});

it('refuses a list that cannot be asked for, but not for its advanced request', () => {
  expect(parse({ request: {} })).toBeUndefined();
  // `toEqual` takes a key with the value undefined for a missing one, so this passes when
  // `advanced` was dropped and the default request stayed.
  expect(parse({ request: { ...request, advanced: { endpoint: 'coins' } } })?.request).toEqual({
    default: expect.anything(),
  });
});

// Each case makes the field "tag" unusable in another way. With `options: {}` the source is not
// asked, though the remote configuration below does hold "tags": any value but null or undefined
// wins over it.
it.each([
  ['no key', { ...tag, key: '1st' }],
  ['the key of the sort', { ...tag, key: 'sort' }],
  ['an unknown type', { ...tag, type: 'text' }],
  ['options that are no list, whatever the source has', { ...tag, options: {}, options_source: 'tags' }],
  ['a source that is not there', { key: 'tag', type: 'select', options_source: 'tags.0.deep' }],
  ['only excluded options', { ...tag, options_exclude: ['memes'] }],
  ['bounds that leave nothing', { key: 'tag', type: 'range', min: 10, max: 5 }],
])('drops a field with %s, and all that needs it', (_reason, field) => {
  const config = parse(
    {
      fields: [field],
      quick_filters: [
        { id: 'memes', set: { tag: 'memes' } },
        { id: 'all', set: {} },
      ],
      toolbar: [{ type: 'field', field: 'tag' }, { type: 'advanced' }],
      advanced_sheet: { fields: ['tag'] },
      row_change_period_field: 'tag',
    },
    { tags: [option('memes')] },
  );
  // The toolbar loses both items: the field item names a dropped field, and "advanced" has nothing
  // to open once the sheet has no fields.
  expect(config).toMatchObject({ fields: [], toolbar: [], advanced_sheet: { fields: [] } });
  // "all" sets nothing, so no missing field can take it away.
  expect(config?.quick_filters.map(({ id }) => id)).toEqual(['all']);
  expect(config?.row_change_period_field).toBeUndefined();
});

// An entry that cannot serve does not use up its identity: the first sort "a" is blank, so "up"
// becomes the first "a" and "down" is the repeat that goes, its default mark with it. The same
// holds for options: "b" is excluded, 1 and 'c' have no text value, the second "a" is a repeat,
// and one option is left.
it('keeps the first of what is there twice, and what can serve of the rest', () => {
  const config = parse(
    {
      fields: [
        { key: 'tag', type: 'select', options_source: ' keys.tag ', options_exclude: ['b', 7] },
        { key: 'tag', type: 'range' },
        { key: 'Cap', type: 'range', presets: [{ value: { min: 2, max: 1 } }, { value: { min: ' 3 ' } }] },
      ],
      sort_options: [
        { id: 'a', value: ' ' },
        { id: 'a', value: 'up' },
        { id: 'a', value: 'down', default: true },
        null,
      ],
      quick_filters: [
        { id: 'a', set: { tag: 'not an option' } },
        { id: 'b', set: { tag: 'a', sort: ' ' } },
        { id: 'c', set: { Cap: { min: 'x' } } },
      ],
      header_columns: [
        { id: 'price', desc: 'down' },
        { id: 'change', asc: 'up', first: 'desc' },
        { id: 'volume', asc: 'up' },
      ],
      toolbar: [{ type: 'sort' }, { type: 'sort' }, { type: 'field', field: 'Cap' }, { type: 'advanced' }],
      advanced_sheet: { title: '', intro: 'Hello', fields: ['Cap', 'Cap', 'none'] },
    },
    { keys: { tag: [option('a'), option('b'), option('a'), option(1), 'c'] } },
  );
  // The column "change" asks to start with "desc" but has no such sort, so it starts with "asc".
  // "Cap" is missing from the toolbar because a range cannot stand there, yet it keeps "advanced"
  // alive through the sheet.
  expect(config).toMatchObject({
    fields: [
      { key: 'tag', type: 'select', options: [option('a')] },
      { key: 'Cap', param_min: 'minCap', presets: [{ value: { min: 3 } }] },
    ],
    default_sort: 'up',
    header_columns: [
      { id: 'price', first: 'desc' },
      { id: 'change', first: 'asc' },
    ],
    toolbar: [{ type: 'sort' }, { type: 'advanced' }],
    advanced_sheet: { intro: 'Hello', fields: ['Cap'] },
  });
  // Chip "a" stays although its tag is no option, as select values are not compared with the
  // options. Chip "b" goes for its blank sort, though its tag alone would do.
  expect(config?.quick_filters.map(({ id }) => id)).toEqual(['a']);
});

/** The description with each of its parts, one after the other, in the place of which something else has come. */
const breakEverywhere = function* (value: unknown, junk: unknown): Generator {
  // The whole value is replaced first, then each part at every depth, one place at a time. For `{
  // a: [1] }` and null this gives null, `{ a: null }` and `{ a: [null] }`.
  yield junk;
  if (typeof value !== 'object' || value === null) return;
  for (const [key, part] of Object.entries(value)) {
    for (const broken of breakEverywhere(part, junk)) {
      // Both branches copy, so the shared default configuration is never changed between rounds.
      yield Array.isArray(value) ? value.with(Number(key), broken) : { ...value, [key]: broken };
    }
  }
};

/**
 * `JSON.parse` makes "__proto__" an own key; in an object literal it would set the prototype, and
 * walking over the entries would not meet it.
 */
const hostile = JSON.parse('{"__proto__":{"value":"x"},"constructor":{"min":1},"length":-1}') as unknown;

it.each([null, -1, 'constructor', [[]], hostile])('a list works with %j anywhere in its description', (junk) => {
  for (const screen of breakEverywhere(DEFAULT_CRYPTO_MARKET_LIST_CONFIG, junk)) {
    for (const kind of ['crypto', 'gold'] as const) {
      const config = resolveMarketListConfig({ ...remoteOptions, market_list_screens: { [kind]: screen } }, kind);
      const start = sanitizeMarketListState(config, { sort: junk, values: junk });
      // One step from the start in each direction the user can take, so that chips and columns
      // which survived parsing are also applied.
      const states = [
        start,
        ...config.quick_filters.map(({ id }) => applyQuickFilter(config, start, id)),
        ...config.header_columns.map(({ id }) => toggleHeaderSort(config, start, id)),
      ];
      const requests = states.map((state) => buildMarketListRequest(config, state));
      // Collects the types of all query values; an object or undefined among them would mean that
      // junk reached the request.
      const sent = new Set(requests.flatMap(({ query }) => Object.values(query).map((value) => typeof value)));
      expect(requests.every(({ endpoint }) => endpoint.startsWith('/'))).toBe(true);
      expect([...sent].filter((type) => !['string', 'number', 'boolean'].includes(type))).toEqual([]);
      expect(states.every((state) => getRowChangePeriod(config, state))).toBe(true);
      expect(typeof getSortLabel(config, start, 'fa')).toBe('string');
    }
  }
});
