import type { AxiosResponse } from 'axios';

import { datePrices, getPriceTime } from '../coins/pricedAt';
import { UnexpectedStatus, UnreadableReply } from './errors';
import { request, type RequestOptions } from './execute';
import { readRecord } from './readers';

export type { RequestOptions } from './execute';

const isSuccess = (status: unknown) =>
  status === 'success' || (typeof status === 'number' && status >= 200 && status <= 299);

/** Takes the reply `{status, data, meta}` apart; one without that envelope counts as all data. */
const readReply = ({ status: httpStatus, data: body }: AxiosResponse<unknown>, fallback = body) => {
  if (typeof body === 'string' && body.trim()) throw new UnreadableReply();
  const { status, data, meta } = readRecord(body);
  return { status: status || httpStatus, data: data || fallback, meta };
};

const readSuccess = (response: AxiosResponse<unknown>, fallback?: unknown) => {
  const reply = readReply(response, fallback);
  if (!isSuccess(reply.status)) throw new UnexpectedStatus(reply.status);
  return reply;
};

// A request ends with the sign-in under which it was made: after `await Get(…).promise` write to cache and storage
// without a guard (see session/owner.ts). The second argument: whether a 401 may lead to new tokens and one more try.

export const Get = (options: RequestOptions, allowRetry = true) =>
  request(options, 'GET', allowRetry, async (client, signal) => {
    const askedAt = getPriceTime();
    const response = await client.get<unknown>(options.url, { params: options.query, signal });
    if (response.data === '') throw new UnreadableReply();
    if (options.hasPrices) datePrices(response.data, askedAt);
    const { data, meta } = readSuccess(response);
    return { data, meta };
  });

export const Post = (options: RequestOptions, allowRetry = true) =>
  request(options, 'POST', allowRetry, async (client, signal) => {
    const askedAt = getPriceTime();
    const response = await client.post<unknown>(options.url, options.body, { params: options.query, signal });
    if (options.hasPrices) datePrices(response.data, askedAt);
    const { status, data } = readSuccess(response);
    return { status, data };
  });

export const Delet = (options: RequestOptions, allowRetry = true) =>
  request(options, 'DELETE', allowRetry, async (client, signal) => {
    const config = { params: options.query, data: options.body, signal };
    const { status, data } = readSuccess(await client.delete<unknown>(options.url, config));
    return { status, data };
  });

export const Patch = (options: RequestOptions, allowRetry = true) =>
  request(options, 'PATCH', allowRetry, async (client, signal) => {
    const response = await client.patch<unknown>(options.url, options.body, { params: options.query, signal });
    const { status, data } = readSuccess(response, {});
    return { status, data };
  });

const multipart = { 'Content-Type': 'multipart/form-data' };

export const Form = (options: RequestOptions, allowRetry = true) =>
  request(options, 'FORM-POST', allowRetry, async (client, signal) => {
    const config = { params: options.query, headers: multipart, signal };
    const { status, data } = readReply(await client.post<unknown>(options.url, options.formData, config), {});
    if (status !== 'success') throw new UnexpectedStatus(status);
    return { status, data };
  });
