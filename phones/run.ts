import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import type { Server } from 'node:http';
import path from 'node:path';
import vm from 'node:vm';

import { serve } from '@hono/node-server';

import { app } from '../backend/app.ts';
import { serveRealtime } from '../backend/realtime.ts';
import type { Host } from './host.ts';

/** What Node has and Hermes, the engine of phones, lacks. */
const missing = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'ArrayBuffer.prototype.resize',
  'ArrayBuffer.prototype.transfer',
  'Atomics',
  'Float16Array',
  'Intl.DateTimeFormat.prototype.formatRange',
  'Intl.DisplayNames',
  'Intl.DurationFormat',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.NumberFormat.prototype.formatRange',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Math.f16round',
  'RegExp.escape',
  'SharedArrayBuffer',
  'WebAssembly',
];

/** And what Hermes says of itself. */
const HermesInternal = {
  hasPromise: () => true,
  useEngineQueue: () => true,
  enablePromiseRejectionTracker: () => {},
  getRuntimeProperties: () => ({}),
};

const root = path.resolve(import.meta.dirname, '..');

/** The code as a phone runs it, but readable: Node runs no bytecode. */
export const makeBundle = (os: Host['os'], entry: string) => {
  const file = path.join(root, 'dist/phones', `${os}-${path.basename(entry, '.ts')}.js`);
  const what = ['--platform', os, '--entry-file', entry, '--bundle-output', file];
  const env = { ...process.env, EXPO_OVERRIDE_METRO_CONFIG: path.join(root, 'phones/metro.config.js') };
  execFileSync('npx', ['expo', 'export:embed', ...what, '--dev', 'false', '--minify', 'false'], {
    cwd: root,
    env,
    stdio: 'pipe',
  });
  return readFileSync(file, 'utf8');
};

const startBackend = () =>
  new Promise<string>((started) => {
    const server = serve({ fetch: app.fetch, hostname: '127.0.0.1', port: 0 }, ({ port }) =>
      started(`http://127.0.0.1:${port}`),
    );
    serveRealtime(server as Server);
    server.unref();
  });

/** The configuration of a build that talks to a back-end of its own. */
export const makeManifest = async () => {
  process.env.QEVLORA_HOST = await startBackend();
  const { default: config } = await import('../app.config.ts');
  return JSON.stringify(config);
};

/** What somebody has stored who has been through the first run. */
export const makeStore = (language: Host['language']): Host['stored'] =>
  new Map([
    ['ASYNC_CHOOSED_LANGUAGE', language],
    ['ASYNC_HIDDEN_INTRO', 'true'],
  ]);

const request: Host['request'] = async (method, url, headers, body) => {
  const reply = await fetch(url, { method, headers, body });
  return { status: reply.status, headers: Object.fromEntries(reply.headers), body: await reply.text() };
};

/** Runs a bundle in Node until the function that it returns is called. */
export const run = (code: vm.Script, settings: Omit<Host, 'request' | 'connect' | 'afterTurn'>) => {
  const sockets: WebSocket[] = [];
  let isRunning = true;
  const phone: Host = {
    ...settings,
    request,
    connect: (url, tell) => {
      const socket = new WebSocket(url);
      sockets.push(socket);
      socket.addEventListener('open', () => tell('open', ''));
      socket.addEventListener('message', ({ data }) => tell('message', String(data)));
      socket.addEventListener('close', () => tell('close', ''));
      return socket;
    },
    afterTurn: (task) => {
      if (isRunning) setImmediate(task);
    },
  };
  const engine = vm.createContext({ phone, HermesInternal, atob, btoa, TextEncoder, TextDecoder });
  missing.forEach((name) => vm.runInContext(`delete ${name}`, engine));
  code.runInContext(engine);
  return () => {
    isRunning = false;
    sockets.forEach((socket) => socket.close());
  };
};
