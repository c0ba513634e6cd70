import type { AxiosResponse } from 'axios';

import { UnexpectedStatus, UnreadableReply } from './errors';
import { request, type RequestOptions } from './execute';
import { readRecord } from './readers';

export type { RequestOptions } from './execute';

type Meta = Record<string, unknown> | undefined;

const isSuccess = (status: unknown) =>
  status === 'success' || (typeof status === 'number' && status >= 200 && status <= 299);

/** Takes the reply `{status, data, meta}` apart; one without that envelope counts as all data. */
const readReply = <Data>({ status: httpStatus, data: body }: AxiosResponse<unknown>, fallback = body) => {
  if (typeof body === 'string' && body.trim()) throw new UnreadableReply();
  const { status, data, meta } = readRecord(body);
  return { status: status || httpStatus, data: (data || fallback) as Data, meta: meta as Meta };
};

const readSuccess = <Data>(response: AxiosResponse<unknown>, fallback?: unknown) => {
  const reply = readReply<Data>(response, fallback);
  if (!isSuccess(reply.status)) throw new UnexpectedStatus(reply.status);
  return reply;
};

// A request ends with the sign-in under which it was made: after `await Get(…).promise` write to cache and storage
// without a guard (see session/owner.ts). The second argument: whether a 401 may lead to new tokens and one more try.

export const Get = <Data = unknown>(options: RequestOptions, allowRetry = true) =>
  request(options, 'GET', allowRetry, async (client, signal) => {
    const response = await client.get<unknown>(options.url, { params: options.query, signal });
    if (response.data === '') throw new UnreadableReply();
    const { data, meta } = readSuccess<Data>(response);
    return { data, meta };
  });

export const Post = <Data = unknown>(options: RequestOptions, allowRetry = true) =>
  request(options, 'POST', allowRetry, async (client, signal) => {
    const response = await client.post<unknown>(options.url, options.body, { params: options.query, signal });
    const { status, data } = readSuccess<Data>(response);
    return { status, data };
  });

export const Delet = <Data = unknown>(options: RequestOptions, allowRetry = true) =>
  request(options, 'DELETE', allowRetry, async (client, signal) => {
    const config = { params: options.query, data: options.body, signal };
    const { status, data } = readSuccess<Data>(await client.delete<unknown>(options.url, config));
    return { status, data };
  });

export const Patch = <Data = unknown>(options: RequestOptions, allowRetry = true) =>
  request(options, 'PATCH', allowRetry, async (client, signal) => {
    const response = await client.patch<unknown>(options.url, options.body, { params: options.query, signal });
    const { status, data } = readSuccess<Data>(response, {});
    return { status, data };
  });

const multipart = { 'Content-Type': 'multipart/form-data' };

export const Form = <Data = unknown>(options: RequestOptions, allowRetry = true) =>
  request(options, 'FORM-POST', allowRetry, async (client, signal) => {
    const config = { params: options.query, headers: multipart, onUploadProgress: options.progress, signal };
    const { status, data } = readReply<Data>(await client.post<unknown>(options.url, options.formData, config), {});
    if (status !== 'success') throw new UnexpectedStatus(status);
    return { status, data };
  });

export const putForm = <Data = unknown>(options: RequestOptions, allowRetry = true) =>
  request(options, 'FORM-PUT', allowRetry, async (client, signal) => {
    const config = { params: options.query, headers: multipart, onUploadProgress: options.progress, signal };
    const response = await client.put<unknown>(options.url, options.formData, config);
    return readRecord(response.data).data as Data;
  });
