import { isAxiosError, isCancel } from 'axios';

import { toToastText } from '@/core/utils/text';

import { readRecord } from './readers';

/**
 * What every failed request fails with. `status` is the HTTP status, or 0: no (whole) reply, -1: cancelled,
 * -2: a reply that says something else than success.
 */
export type RequestError = { message: string; status?: number; hasTimedOut?: boolean };

export const CANCELLED: RequestError = { message: 'canceled', status: -1 };

/** Thrown when a reply with a good HTTP status does not report success. */
export class UnexpectedStatus extends Error {
  constructor(status: unknown) {
    super(`Unexpected response status: ${String(status)}`);
  }
}

/** Thrown when what arrived is no reply of our services: cut off on the way, or put in its place by a network's login page. */
export class UnreadableReply extends Error {}

/** Thrown when nothing has moved for too long. */
export class TimeOut extends Error {}

export const errorHandler = (failure: unknown): RequestError => {
  if (isCancel(failure)) return CANCELLED;
  if (failure instanceof UnexpectedStatus) return { message: failure.message, status: -2 };
  if (failure instanceof UnreadableReply) return { message: '', status: 0 };
  if (failure instanceof TimeOut) return { message: '', status: 0, hasTimedOut: true };
  if (!isAxiosError(failure)) return { message: '' };

  const { response } = failure;
  // a reply that broke off half-way brings its good status along
  if (!response || (response.status >= 200 && response.status < 300)) return { message: '', status: 0 };
  return { message: getServerErrorMessage(response.data), status: response.status };
};

const messageFields = ['message', 'errors', 'error', 'detail', 'msg'];

/** The text for the user in the body of an error reply, empty when there is none. */
export const getServerErrorMessage = (body: unknown): string => {
  if (typeof body === 'string') return body.trimStart().startsWith('<') ? '' : body.trim();
  if (typeof body !== 'object' || body === null) return '';
  const record = body as Record<string, unknown>;
  return messageFields.map((field) => toToastText(record[field])).find(Boolean) ?? '';
};

/** What a server has told the user. Errors that the app itself throws speak to developers, and in English. */
export const getToldMessage = (failure: unknown) => {
  if (failure instanceof Error) return '';
  const { status, message } = readRecord(failure);
  return status === undefined || Number(status) >= 400 ? toToastText(message) : '';
};

/** Of a failure, as `RequestError` tells it. */
export const getStatus = (failure: unknown) => {
  const { status } = readRecord(failure);
  return typeof status === 'number' ? status : undefined;
};

/** Whether the server knows nothing of what was asked for. */
export const isNotFound = (failure: unknown) => getStatus(failure) === 404;

/** Whether "try again" may help. */
export const isRetryableRequestError = (failure: unknown) => {
  const status = getStatus(failure);
  return status !== undefined && (status === 0 || status >= 500);
};

/** Whether nothing has moved for too long: what is asked next on that line would hang, too. */
export const isTimeOut = (failure: unknown) => Boolean(readRecord(failure).hasTimedOut);

/** For mutations that change nothing when they arrive twice: sent once more when the connection broke. */
export const retryOnce = (failures: number, failure: unknown) =>
  failures === 0 && getStatus(failure) === 0 && !isTimeOut(failure);

/** Of a deletion: what is not there has been deleted, by an earlier press whose answer got lost or elsewhere. */
export const acceptGone = (failure: unknown) => {
  if (!isNotFound(failure)) throw failure;
};

/** Whether a server has said no. After any other failure it may have done what it was asked for. */
export const isRefusal = (failure: unknown) => {
  const status = getStatus(failure) ?? 0;
  return status === -2 || (status >= 400 && status < 500);
};
