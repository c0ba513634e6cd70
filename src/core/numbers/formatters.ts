/*
 * Hands out shared number formatters, so that equal options are prepared once and repeated values
 * are written once. `getNumberFormatter` looks a formatter up by a key made of its options;
 * `createFormatters` builds a set of them by laying overrides over the presets. The caches of
 * formatters, sets and texts are all bounded and make room through `remember`.
 */
import { type NumberFormatOptions, NumberFormatter, type NumberValue, optionNames } from './numberFormatter';

const MOST_FORMATTERS = 64;
const MOST_SETS = 32;
const MOST_TEXTS = 32;
const LONGEST_TEXT = 256;

/**
 * Setters are left out on purpose of sharing: one holder changing the language would change it for
 * all the others.
 */
export type CachedFormatter = Readonly<Pick<NumberFormatter, 'toPlainString' | 'toJson'>>;

/** The earliest entry makes room for a new one. */
const remember = <Key, Value>(cache: Map<Key, Value>, size: number, key: Key, value: Value) => {
  // A `Map` lists its keys in the order they were added, and reading does not renew an entry, so
  // even a busy one goes when it is the earliest. Call this only after a miss, or a known key
  // would push out another entry.
  if (cache.size >= size) cache.delete(cache.keys().next().value as Key);
  cache.set(key, value);
  return value;
};

/** Equal for equal options, in whatever order they are listed. */
const getKey = (options: NumberFormatOptions) =>
  JSON.stringify(optionNames.filter((name) => name in options).map((name) => [name, options[name]]));

const createCachedFormatter = (options: NumberFormatOptions): CachedFormatter => {
  const formatter = new NumberFormatter(options);
  const texts = new Map<NumberValue, string>();
  let lastValue: NumberValue;
  let lastText = '';
  let misses = 0;
  // values that never repeat are not worth remembering
  let isRemembering = true;

  const toPlainString = (value: NumberValue) => {
    // Before the first call this pair is undefined and "", which is also the right answer for
    // undefined.
    if (value === lastValue) {
      // One direct repeat is enough to start remembering again.
      isRemembering = true;
      misses = 0;
      return lastText;
    }
    const known = isRemembering ? texts.get(value) : undefined;
    const text = known ?? formatter.toPlainString(value);
    // Long texts are returned but not kept, and the last pair goes back to its starting state so
    // that value and text still match.
    if (text.length > LONGEST_TEXT || (typeof value === 'string' && value.length > LONGEST_TEXT)) {
      lastValue = undefined;
      lastText = '';
      return text;
    }
    lastValue = value;
    lastText = text;
    // Compared with undefined because an empty text is a valid remembered one.
    if (known !== undefined) {
      misses = 0;
    } else if (isRemembering) {
      remember(texts, MOST_TEXTS, value, text);
      misses++;
      // Only misses in a row count, since a hit sets them back to 0.
      if (misses >= MOST_TEXTS) {
        isRemembering = false;
        texts.clear();
      }
    }
    return text;
  };

  return Object.freeze({ toPlainString, toJson: (value: NumberValue) => formatter.toJson(value) });
};

const formatters = new Map<string, CachedFormatter>();

/** Equal options give the same formatter. */
export const getNumberFormatter = (options: NumberFormatOptions = {}) => {
  const key = getKey(options);
  return formatters.get(key) ?? remember(formatters, MOST_FORMATTERS, key, createCachedFormatter(options));
};

const presets = {
  percent: { language: 'en', template: 'percent', precision: 'auto' },
  usd: { language: 'en', template: 'usd', precision: 'auto' },
  toman: { language: 'fa', template: 'irt', precision: 'auto' },
  number: { language: 'en', template: 'number', precision: 'auto' },
} satisfies Record<string, NumberFormatOptions>;

export type AmountKind = keyof typeof presets | 'custom';

const createFormatterSet = (overrides: NumberFormatOptions) => {
  // Made once per set, so `format` without options needs no key. The set keeps them even after the
  // shared cache has dropped them.
  const handles = {
    percent: getNumberFormatter({ ...presets.percent, ...overrides }),
    usd: getNumberFormatter({ ...presets.usd, ...overrides }),
    toman: getNumberFormatter({ ...presets.toman, ...overrides }),
    number: getNumberFormatter({ ...presets.number, ...overrides }),
  };
  return Object.freeze({
    ...handles,
    custom: (options: NumberFormatOptions) => getNumberFormatter({ ...overrides, ...options }),
    format: (value: NumberValue, kind: AmountKind = 'toman', options?: NumberFormatOptions) => {
      const preset = kind === 'custom' ? undefined : presets[kind];
      // Later spreads win: preset, then overrides, then options. Without options "custom" has
      // nothing of its own and uses the Toman handle.
      const formatter = options
        ? getNumberFormatter({ ...preset, ...overrides, ...options })
        : handles[kind === 'custom' ? 'toman' : kind];
      return formatter.toPlainString(value);
    },
  });
};

export type FormatterSet = ReturnType<typeof createFormatterSet>;

const sets = new Map<string, FormatterSet>();

/** The preset formatters, each with the overrides laid over its preset. */
export const createFormatters = (overrides: NumberFormatOptions = {}) => {
  const key = getKey(overrides);
  return sets.get(key) ?? remember(sets, MOST_SETS, key, createFormatterSet(overrides));
};

/**
 * Runs while the module loads, so it has to stay below the presets and both caches.
 */
export const defaultFormatters = createFormatters();
