import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

import { Delet, Form, Get, Patch, Post } from './http';
import { configureRequestQueue, getRequestQueueStats } from './queue';

type Answer = (response: ServerResponse) => void;
type Received = { url?: string; method?: string; headers: Record<string, string | string[] | undefined>; body: string };

let answer: Answer;
let received: Received;
const server = createServer((request, response) => {
  const chunks: Buffer[] = [];
  request.on('data', (chunk: Buffer) => chunks.push(chunk));
  request.on('end', () => {
    const { url, method, headers } = request;
    received = { url, method, headers, body: Buffer.concat(chunks).toString() };
    answer(response);
  });
});
let customBaseUrl: string;

beforeAll(async () => {
  configureRequestQueue({ delayBetweenRequests: 0, rateLimitEnabled: false });
  await new Promise<void>((resolve) => {
    server.listen(0, '127.0.0.1', resolve);
  });
  customBaseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => server.close());

const reply =
  (status: number, body: unknown): Answer =>
  (response) => {
    response.writeHead(status, { 'Content-Type': 'application/json' });
    response.end(typeof body === 'string' ? body : JSON.stringify(body));
  };
const page = '<!doctype html><h1>Sign in to this network</h1>';
const breakOff: Answer = (response) => {
  response.writeHead(200, { 'Content-Length': 100 });
  response.write('{"status":"success","da', () => response.destroy());
};

it.each<[string, Answer, object]>([
  ['the server’s own words', reply(422, { message: '', errors: { a: ['x', 'y'] } }), { message: 'x\ny', status: 422 }],
  ['an HTML error page', reply(502, page), { message: '', status: 502 }],
  ['a reply that reports an error', reply(200, { status: 'error', message: 'no' }), { status: -2 }],
  ['the login page of a network', reply(200, page), { message: '', status: 0 }],
  ['half a body', breakOff, { message: '', status: 0 }],
  ['half a JSON text', reply(200, '{"status":"success","da'), { message: '', status: 0 }],
  ['an empty reply', reply(200, ''), { message: '', status: 0 }],
  ['no reply', (response) => response.destroy(), { message: '', status: 0 }],
])('fails in one shape: %s', async (_what, given, expected) => {
  answer = given;
  await expect(Get({ url: '/', isPublic: true, customBaseUrl }).promise).rejects.toMatchObject(expected);
});

it('fails when no reply comes in time', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  answer = () => void jest.advanceTimersByTimeAsync(20_000);
  const { promise } = Get({ url: '/', isPublic: true, customBaseUrl });
  void jest.advanceTimersByTimeAsync(0);
  await expect(promise).rejects.toEqual({ message: '', status: 0, hasTimedOut: true });
  jest.useRealTimers();
});

const form = () => {
  const data = new FormData();
  data.append('text', 'سلام');
  return data;
};

it.each([
  ['GET', Get, { data: [], meta: { total: 0 } }, { data: [], meta: { total: 0 } }],
  ['GET', Get, [1, 2], { data: [1, 2] }],
  ['POST', Post, { status: 'success' }, { status: 'success', data: { status: 'success' } }],
  ['PATCH', Patch, { status: 'success' }, { status: 'success', data: {} }],
  ['DELETE', Delet, '', { status: 200 }],
])('reads the reply to a %s', async (method, operation, body, expected) => {
  answer = reply(200, body);
  await expect(operation({ url: '/a', customBaseUrl }).promise).resolves.toMatchObject(expected);
  expect(received.method).toBe(method);
});

it('sends a form as it is, with Form and with Post', async () => {
  answer = reply(200, { status: 'success', data: { ok: true } });
  for (const handle of [
    Form({ url: '/', customBaseUrl, formData: form() }),
    Post({ url: '/', customBaseUrl, body: form() }),
  ]) {
    await handle.promise;
    expect(received.headers['content-type']).toMatch(/^multipart\/form-data; ?boundary=/);
    expect(received.body).toContain('name="text"');
    expect(received.body).toContain('سلام');
  }
});

it('names language, device and user, but the user never on the public road', async () => {
  answer = reply(200, { data: [1] });
  storage.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'token');
  storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, 'en');

  await Get({ url: '/a', customBaseUrl, query: { page: 1, search: null, tag: undefined } }).promise;
  expect(received.url).toBe('/a?page=1');
  expect(received.headers).toMatchObject({ authorization: 'Bearer token', 'accept-language': 'en-US' });
  expect(received.headers['user-agent']).toMatch(/^QevloraApp\//);
  expect(received.headers['device-name']).toBeTruthy();

  await Get({ url: '/a', customBaseUrl, isPublic: true }).promise;
  expect(received.url).toBe('/pub/a');
  expect(received.headers.authorization).toBeUndefined();
});

it('can be withdrawn while it waits and while it runs', async () => {
  const arrived = new Promise<void>((resolve) => {
    answer = () => resolve();
  });
  configureRequestQueue({ maxConcurrentRequests: 1 });
  const [running, waiting] = [new AbortController(), new AbortController()];
  const options = { url: '/', isPublic: true, customBaseUrl };
  const outcomes = [running, waiting].map(({ signal }) => Get({ ...options, signal }).promise);
  const other = Get(options);
  await arrived;

  waiting.abort();
  await expect(outcomes[1]).rejects.toEqual({ message: 'canceled', status: -1 });
  other.cancelToken.cancel();
  await expect(other.promise).resolves.toMatchObject({ cancelled: true, data: null });
  running.abort();
  await expect(outcomes[0]).rejects.toEqual({ message: 'canceled', status: -1 });
  expect(getRequestQueueStats().cancelledRequests).toBe(2);
});
