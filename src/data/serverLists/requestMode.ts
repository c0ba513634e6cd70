import { readNumber, readRecord } from '@/data/requests/readers';

export type QueryParams = Record<string, string | number | boolean>;

export type RequestPagination =
  | { type: 'page'; param: string }
  | { type: 'offset'; limit_param: string; offset_param: string; page_size: number };

/** How the servers want a list to be asked for. */
export type RequestMode = {
  endpoint: string;
  pagination: RequestPagination;
  /** Sent with every page. */
  base_query: QueryParams;
  /** "client": the app sorts the rows itself. */
  sort_mode: 'server' | 'client';
  /** By which field of a row the app sorts for a sort value. */
  client_sort_keys: Record<string, string>;
  /** Absent without a limit. */
  max_pages?: number;
};

const parameterName = /^[A-Za-z][A-Za-z0-9_.-]*$/;

/** The trimmed text; undefined when nothing is left. */
export const readFilledText = (value: unknown) => (typeof value === 'string' && value.trim()) || undefined;

export const readParameterName = (value: unknown) => {
  const name = readFilledText(value);
  return name && parameterName.test(name) ? name : undefined;
};

/** A path on our own server: "//host", backslashes and dots would lead elsewhere. */
const readEndpoint = (value: unknown) => {
  const path = readFilledText(value);
  return path && /^\/(?!\/)/.test(path) && !/\\|\.\.|%2e|%5c/i.test(path) ? path : undefined;
};

const readCount = (value: unknown) => {
  const count = readNumber(value);
  return count !== undefined && Number.isInteger(count) && count >= 1 ? count : undefined;
};

const isQueryValue = (value: unknown): value is string | number | boolean =>
  typeof value === 'string' || typeof value === 'boolean' || Number.isFinite(value);

/** The entries that can be sent; none when the value is no record. */
export const parseQueryParams = (value: unknown) =>
  Object.fromEntries(
    Object.entries(readRecord(value)).filter(([name, entry]) => parameterName.test(name) && isQueryValue(entry)),
  ) as QueryParams;

const parsePagination = (value: unknown): RequestPagination | undefined => {
  const record = readRecord(value);
  if (record.type === 'page') return { type: 'page', param: readParameterName(record.param) ?? 'page' };
  const pageSize = readCount(record.page_size);
  if (record.type !== 'offset' || !pageSize) return undefined;
  return {
    type: 'offset',
    limit_param: readParameterName(record.limit_param) ?? 'limit',
    offset_param: readParameterName(record.offset_param) ?? 'offset',
    page_size: pageSize,
  };
};

const parseClientSortKeys = (value: unknown) =>
  Object.fromEntries(
    Object.entries(readRecord(value)).flatMap(([key, field]) => {
      const entry = [readFilledText(key), readFilledText(field)];
      return entry.every(Boolean) ? [entry] : [];
    }),
  ) as Record<string, string>;

/** Undefined when the list cannot be asked for in this way. */
export const parseRequestMode = (value: unknown): RequestMode | undefined => {
  const record = readRecord(value);
  const endpoint = readEndpoint(record.endpoint);
  const pagination = parsePagination(record.pagination);
  if (!endpoint || !pagination) return undefined;
  return {
    endpoint,
    pagination,
    base_query: parseQueryParams(record.base_query),
    sort_mode: record.sort_mode === 'client' ? 'client' : 'server',
    client_sort_keys: parseClientSortKeys(record.client_sort_keys),
    max_pages: readCount(record.max_pages),
  };
};
