import type { AddressInfo } from 'node:net';

import { type WebSocket as Socket, WebSocketServer } from 'ws';

import { acquireRealtimeClient, subscribeToChannel } from './realtime';

/** Any that is free. */
let mockPort = 0;
jest.mock('@/data/requests/addresses', () => ({
  get webSocketURL() {
    return `ws://127.0.0.1:${mockPort}`;
  },
}));
jest.mock('@/data/requests/device', () => ({ getUserAgent: async () => 'QevloraApp/1.0.0 (Android 14;x)' }));

type Command = { id: number; connect?: object; subscribe?: { channel: string }; unsubscribe?: { channel: string } };

/** A price server that notes what it is asked for. */
const listen = async () => {
  const asked: string[] = [];
  const sockets = new Set<Socket>();
  const server = new WebSocketServer({ port: mockPort, handleProtocols: (offered) => offered.values().next().value! });
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
    socket.on('message', (frame: Buffer) => {
      for (const line of frame.toString().split('\n')) {
        const { id, connect, subscribe, unsubscribe } = JSON.parse(line) as Command;
        if (connect) asked.push('connect');
        if (subscribe) asked.push(`+${subscribe.channel}`);
        if (unsubscribe) asked.push(`-${unsubscribe.channel}`);
        const isRefused = subscribe?.channel === 'price:404';
        const answer = isRefused
          ? { error: { code: 102, message: 'unknown channel' } }
          : { connect: {}, subscribe: {} };
        socket.send(JSON.stringify({ id, ...answer, ...(unsubscribe && { unsubscribe: {} }) }));
      }
    });
  });
  await new Promise((resolve) => server.once('listening', resolve));
  mockPort = (server.address() as AddressInfo).port;
  return {
    asked,
    sockets,
    publish: (channel: string, data: object) =>
      sockets.forEach((socket) => socket.send(JSON.stringify({ push: { channel, pub: { data } } }))),
    close: async () => {
      sockets.forEach((socket) => socket.terminate());
      await new Promise((resolve) => server.close(resolve));
    },
  };
};

const until = async (isDone: () => boolean) => {
  for (let waited = 0; !isDone(); waited += 5) {
    if (waited > 4000) throw new Error(`still waiting after ${server.asked.join(' ')}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
};

let server: Awaited<ReturnType<typeof listen>>;
beforeEach(async () => {
  server = await listen();
});
afterEach(() => server.close());

it('shares one connection and one subscription between all listeners of a coin', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const leaveFirst = subscribeToChannel('price:1', first);
  const leaveSecond = subscribeToChannel('price:1', second);
  const leaveRefused = subscribeToChannel('price:404', jest.fn());
  await until(() => server.asked.length === 3);
  expect(server.asked).toEqual(['connect', '+price:1', '+price:404']);

  server.publish('price:1', { pusd: 5 });
  await until(() => second.mock.calls.length > 0);
  expect([first.mock.calls, second.mock.calls]).toEqual([[[{ pusd: 5 }]], [[{ pusd: 5 }]]]);

  leaveFirst();
  leaveFirst();
  leaveRefused();
  server.publish('price:1', { pusd: 6 });
  await until(() => second.mock.calls.length > 1);
  expect(first).toHaveBeenCalledTimes(1);

  leaveSecond();
  await until(() => server.sockets.size === 0);
});

it('stays connected while held, and leaves the channels that nobody listens to', async () => {
  const release = acquireRealtimeClient();
  const leave = subscribeToChannel('price:1', jest.fn());
  await until(() => server.asked.length === 2);
  leave();
  await until(() => server.asked.includes('-price:1'));
  expect(server.sockets.size).toBe(1);
  release();
  await until(() => server.sockets.size === 0);
});

it('opens nothing for a screen that closes before the connection was made', async () => {
  acquireRealtimeClient()();
  subscribeToChannel('price:1', jest.fn())();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(server.asked).toEqual([]);
});

it('subscribes again by itself after the server was away', async () => {
  const wait = setTimeout;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation((work, delay = 0) => wait(work, delay / 100));
  const listener = jest.fn();
  const leave = subscribeToChannel('price:1', listener);
  await until(() => server.asked.length === 2);
  await server.close();
  server = await listen();
  await until(() => server.asked.length === 2);
  server.publish('price:1', { pusd: 7 });
  await until(() => listener.mock.calls.length > 0);
  expect(listener).toHaveBeenCalledWith({ pusd: 7 });
  leave();
  jest.restoreAllMocks();
});
