/*
 * Pushes coin prices over WebSockets as lines of JSON. A frame goes through receive to answer,
 * which greets the client or has subscribe and unsubscribe change the shared map of channels.
 * Apart from that, a timer runs publishDue, which sends a tick to the readers of each channel that
 * is due. A channel is made by its first reader and goes with its last.
 */
import type { Server } from 'node:http';

import { type WebSocket, WebSocketServer } from 'ws';

import { percent, tidy } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { findAsset } from './data/assets.ts';
import { changeOver, type Period, priceAt, tomanAt } from './data/prices.ts';

/**
 * Used for the timer that sends pings and also told to the client on connect, so the two agree.
 */
const PING_SECONDS = 25;

type Command = { id?: number; connect?: object; subscribe?: { channel: string }; unsubscribe?: { channel: string } };
/**
 * `next` is the time in milliseconds from which a tick is due; `ticks` counts those already sent
 * and decides the shape of the coming one.
 */
type Channel = { asset: Asset; readers: Set<WebSocket>; next: number; ticks: number };

const channels = new Map<string, Channel>();

/**
 * Builds field names such as p24h for dollars and pirt24h for toman. The two lists differ: only
 * dollars have 6m, only toman has ytd.
 */
const SHORT: [field: string, period: Period, currency: 'usd' | 'irt'][] = [
  ...(['1h', '24h', '7d', '30d', '3m', '6m', '1y', 'all'] as const).map(
    (period) => [`p${period}`, period, 'usd'] as [string, Period, 'usd'],
  ),
  ...(['1h', '24h', '7d', '30d', '3m', '1y', 'ytd', 'all'] as const).map(
    (period) => [`pirt${period}`, period, 'irt'] as [string, Period, 'irt'],
  ),
];

const tick = ({ asset, ticks }: Channel) => {
  const time = Date.now();
  // Each fifth tick (ticks 4, 9, 14) carries its prices as text instead of numbers. An undefined
  // price stays undefined, and JSON.stringify then leaves the field out.
  const inWords = (value: number | undefined) => (ticks % 5 === 4 && value !== undefined ? String(value) : value);
  const data: Record<string, unknown> = {
    id: asset.id,
    pusd: inWords(tidy(priceAt(asset, time))),
    pirt: inWords(tidy(tomanAt(asset, time))),
  };
  // Changes go along on ticks 0, 3, 6 and so on, so the first tick has them; the others carry
  // prices only.
  if (ticks % 3 === 0)
    for (const [field, period, currency] of SHORT) data[field] = percent(changeOver(asset, period, time, currency));
  return data;
};

// Two to three seconds between the ticks of a coin: a list of 50 gets about 20 a second.
const nextTick = () => Date.now() + 2000 + Math.random() * 1000;

const publishDue = (): void => {
  const time = Date.now();
  for (const [name, channel] of channels) {
    if (channel.next > time) continue;
    // Made once per channel, so all its readers get the same text and the tick counter moves by
    // one however many they are.
    const message = JSON.stringify({ push: { channel: name, pub: { data: tick(channel) } } });
    for (const reader of channel.readers) reader.send(message);
    channel.ticks += 1;
    channel.next = nextTick();
  }
};

const subscribe = (socket: WebSocket, name: string): object => {
  const asset = name.startsWith('price:') ? findAsset(name.slice('price:'.length)) : undefined;
  if (!asset) return { error: { code: 102, message: 'unknown channel' } };
  // A later reader joins the channel as it runs, without restarting its count or its timing. A
  // deprecated coin gets Infinity as its next time, so it accepts readers but never ticks.
  const channel = channels.get(name) ?? {
    asset,
    readers: new Set(),
    next: asset.deprecated ? Infinity : nextTick(),
    ticks: 0,
  };
  channels.set(name, channel);
  channel.readers.add(socket);
  return { subscribe: {} };
};

const unsubscribe = (socket: WebSocket, name: string): object => {
  const readers = channels.get(name)?.readers;
  readers?.delete(socket);
  if (readers?.size === 0) channels.delete(name);
  return { unsubscribe: {} };
};

const answer = (socket: WebSocket, command: Command): object | undefined => {
  if (command.connect)
    return { connect: { client: crypto.randomUUID(), version: 'local', ping: PING_SECONDS, pong: true } };
  if (command.subscribe) return subscribe(socket, command.subscribe.channel);
  if (command.unsubscribe) return unsubscribe(socket, command.unsubscribe.channel);
  // A line with none of the known commands, such as `{}`, gets no reply.
  return undefined;
};

const receive = (socket: WebSocket, frame: string): void => {
  // A frame may hold several commands, one on each line; the replies go back in the same way, each
  // with the id of its command. A line that is not JSON throws, and the message handler closes the
  // socket with 3501.
  const replies = frame.split('\n').flatMap((line) => {
    if (!line.trim()) return [];
    const command = JSON.parse(line) as Command;
    const result = answer(socket, command);
    return result ? [JSON.stringify({ id: command.id, ...result })] : [];
  });
  if (replies.length > 0) socket.send(replies.join('\n'));
};

export const serveRealtime = (server: Server): void => {
  const sockets = new WebSocketServer({
    server,
    path: '/connection/websocket',
    handleProtocols: (offered) => (offered.has('centrifuge-json') ? 'centrifuge-json' : false),
  });
  sockets.on('connection', (socket) => {
    const ping = setInterval(() => socket.send('{}'), PING_SECONDS * 1000);
    socket.on('message', (frame: Buffer) => {
      try {
        receive(socket, frame.toString());
      } catch {
        socket.close(3501, 'bad request');
      }
    });
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      clearInterval(ping);
      // A closing socket may read many channels, so it is taken out of each. A Map allows entries
      // to be deleted while its keys are being walked.
      for (const name of channels.keys()) unsubscribe(socket, name);
    });
  });
  // Looks for due channels every 50 ms; unref keeps this timer from holding the process open.
  setInterval(publishDue, 50).unref();
};
