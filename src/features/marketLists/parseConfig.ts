/*
 * Turns an unknown value into a complete `MarketListConfig`, or into undefined when its version is
 * too new or its default request cannot be used. The fields are read first, because chips, toolbar
 * items, the advanced sheet and the period field are all checked against the map made of them.
 * Each list goes through the same path: an entry parses or is dropped, then repeats are removed by
 * identity. What comes out therefore refers to fields that exist, and later code can look them up
 * by key.
 */
import { dedupeByKey } from '@/data/cache/paging';
import { readList, readNumber, readRecord } from '@/data/requests/readers';
import { readLabels } from '@/data/serverLists/labels';
import { parseRequestMode, readFilledText } from '@/data/serverLists/requestMode';

import {
  HEADER_COLUMN_IDS,
  type MarketListAdvancedSheet,
  type MarketListConfig,
  type MarketListField,
  type MarketListHeaderColumn,
  type MarketListQuickFilter,
  type MarketListSortOption,
  type MarketListToolbarItem,
} from './models';
import { parseField, parseRangeValue, readTexts } from './parseField';

/**
 * The highest version that is read. Lower ones pass as well, so raising this number means that the
 * parser must still cope with all the earlier shapes.
 */
const SUPPORTED_MARKET_LIST_CONFIG_VERSION = 1;

/**
 * A map and not a plain object: a lookup of "constructor" finds nothing here, where an object
 * would return an inherited member.
 */
type Fields = ReadonlyMap<string, MarketListField>;

/** The entries of a list that can serve, the first of each identity. */
const parseEach = <Entry>(
  value: unknown,
  parse: (entry: unknown) => Entry | undefined,
  identify: (entry: Entry) => string,
) => dedupeByKey(readList(value, parse), identify);

const getId = ({ id }: { id: string }) => id;

/**
 * Both texts are needed. The default mark has to be the boolean true; 1 or "true" does not count.
 */
const parseSortOption = (value: unknown): MarketListSortOption | undefined => {
  const option = readRecord(value);
  const [id, sort] = [readFilledText(option.id), readFilledText(option.value)];
  return id && sort ? { ...readLabels(option), id, value: sort, default: option.default === true } : undefined;
};

/**
 * Undefined when the field is unknown or the value does not fit its type. A select takes any text,
 * also one that is not among its options.
 */
const parseFieldValue = (field: MarketListField | undefined, value: unknown) => {
  if (field?.type === 'range') return parseRangeValue(value);
  return field && typeof value === 'string' ? value : undefined;
};

/** A chip that could apply only a part of what it promises is none. */
const parseQuickFilter = (value: unknown, fields: Fields): MarketListQuickFilter | undefined => {
  const filter = readRecord(value);
  const id = readFilledText(filter.id);
  if (!id) return undefined;
  const set: MarketListQuickFilter['set'] = {};
  // An empty `set` runs no round of this loop, and the chip stays as one that clears.
  for (const [key, entry] of Object.entries(readRecord(filter.set))) {
    // "sort" can stand beside the field keys because `parseField` refuses a field with that key.
    const applied = key === 'sort' ? readFilledText(entry) : parseFieldValue(fields.get(key), entry);
    // Compared with undefined, since an empty text is a valid value for a select and must not drop
    // the chip.
    if (applied === undefined) return undefined;
    set[key] = applied;
  }
  return { ...readLabels(filter), id, default: filter.default === true, set };
};

const parseHeaderColumn = (value: unknown): MarketListHeaderColumn | undefined => {
  const column = readRecord(value);
  // Returns the known id instead of the raw one, which gives it the narrow type without a cast.
  const id = HEADER_COLUMN_IDS.find((known) => known === column.id);
  const [asc, desc] = [readFilledText(column.asc), readFilledText(column.desc)];
  // The wished first direction counts only if the column has a sort for it. With `asc` alone and
  // `first: 'desc'` the column starts with "asc"; without `asc` it starts with "desc".
  const startsUp = asc && (column.first !== 'desc' || !desc);
  return id && { ...readLabels(column), id, asc, desc, first: startsUp ? 'asc' : 'desc' };
};

const parseToolbarItem = (value: unknown, fields: Fields): MarketListToolbarItem | undefined => {
  const { type, field } = readRecord(value);
  if (type === 'sort' || type === 'advanced') return { type };
  // Only select fields may stand in the toolbar; a range is reached through the advanced sheet.
  const isChoice = type === 'field' && typeof field === 'string' && fields.get(field)?.type === 'select';
  return isChoice ? { type, field } : undefined;
};

/**
 * The names that are copied; any other text in the description of the sheet is ignored.
 */
const sheetTexts = ['title', 'fa_title', 'intro', 'fa_intro', 'button', 'fa_button'] as const;

const parseAdvancedSheet = (value: unknown, fields: Fields): MarketListAdvancedSheet => {
  const record = readRecord(value);
  const sheet: MarketListAdvancedSheet = {
    fields: [...new Set(readTexts(record.fields))].filter((key) => fields.has(key)),
  };
  for (const name of sheetTexts) {
    const text = record[name];
    // An empty text leaves its key out, so a caption is either filled or absent.
    if (typeof text === 'string' && text) sheet[name] = text;
  }
  return sheet;
};

/**
 * The first option marked as default, else the first of all. Without options the result is an
 * empty text.
 */
export const pickDefaultSort = (options: MarketListSortOption[]) =>
  (options.find((option) => option.default) ?? options[0])?.value ?? '';

/**
 * Reads the description of a market list. What breaks a rule is dropped with everything that names it; undefined when
 * the rest cannot serve at all.
 */
export const parseMarketListConfig = (
  value: unknown,
  remoteConfig: unknown,
  source: MarketListConfig['source'],
): MarketListConfig | undefined => {
  const screen = readRecord(value);
  const version = readNumber(screen.version) ?? 1;
  const request = readRecord(screen.request);
  const defaultMode = parseRequestMode(request.default);
  // Checked before anything else is parsed: without a default request there is nothing to ask for,
  // however good the rest is.
  if (version > SUPPORTED_MARKET_LIST_CONFIG_VERSION || !defaultMode) return undefined;

  const fields = parseEach(
    screen.fields,
    (entry) => parseField(entry, remoteConfig),
    ({ key }) => key,
  );
  // Keys are unique by now, so the map holds exactly the fields of the list and no later one
  // replaces an earlier one.
  const byKey: Fields = new Map(fields.map((field) => [field.key, field]));
  const sortOptions = parseEach(screen.sort_options, parseSortOption, getId);
  // Must come before the toolbar, whose "advanced" item stays only if this sheet has fields left.
  const sheet = parseAdvancedSheet(screen.advanced_sheet, byKey);
  const hasUse = ({ type }: MarketListToolbarItem) =>
    (type !== 'sort' || sortOptions.length > 0) && (type !== 'advanced' || sheet.fields.length > 0);
  const periodField = screen.row_change_period_field;

  // A filled `default_sort` is taken as it stands, even if no sort option has that value.
  // Otherwise the choice is made among the options that survived, not among those described.
  return {
    version,
    source,
    fields,
    quick_filters: parseEach(screen.quick_filters, (entry) => parseQuickFilter(entry, byKey), getId),
    sort_options: sortOptions,
    default_sort: readFilledText(screen.default_sort) ?? pickDefaultSort(sortOptions),
    header_columns: parseEach(screen.header_columns, parseHeaderColumn, getId),
    toolbar: parseEach(
      screen.toolbar,
      (entry) => parseToolbarItem(entry, byKey),
      (item) => (item.type === 'field' ? `field:${item.field}` : item.type),
    ).filter(hasUse),
    advanced_sheet: sheet,
    row_change_period_field:
      typeof periodField === 'string' && byKey.get(periodField)?.type === 'select' ? periodField : undefined,
    request: { default: defaultMode, advanced: parseRequestMode(request.advanced) },
  };
};

/**
 * Undefined for an unknown key, which callers have to expect: a stored state may name a field that
 * the configuration no longer has.
 */
export const getField = ({ fields }: Pick<MarketListConfig, 'fields'>, key: string) =>
  fields.find((field) => field.key === key);
