import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import type { Server } from 'node:http';
import path from 'node:path';
import { test } from 'node:test';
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

const root = path.resolve(import.meta.dirname, '..');

/** The app's code as a phone runs it, but readable: Node runs no bytecode. */
const makeBundle = (os: Host['os']) => {
  const file = path.join(root, `dist/phones/${os}.js`);
  const what = ['--platform', os, '--entry-file', 'phones/visit.ts', '--bundle-output', file];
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

const request: Host['request'] = async (method, url, headers, body) => {
  const reply = await fetch(url, { method, headers, body });
  return { status: reply.status, headers: Object.fromEntries(reply.headers), body: await reply.text() };
};

const sockets: WebSocket[] = [];
const connect: Host['connect'] = (url, tell) => {
  const socket = new WebSocket(url);
  sockets.push(socket);
  socket.addEventListener('open', () => tell('open', ''));
  socket.addEventListener('message', ({ data }) => tell('message', String(data)));
  socket.addEventListener('close', () => tell('close', ''));
  return socket;
};

type Visit = { page: string; faults: string[] };

const visitPages = (code: vm.Script, settings: Pick<Host, 'os' | 'language' | 'manifest'>) =>
  new Promise<Visit[]>((done) => {
    const visits: Visit[] = [];
    let faults: string[] = [];
    let isRunning = true;
    const phone: Host = {
      ...settings,
      request,
      connect,
      afterTurn: (task) => {
        if (isRunning) setImmediate(task);
      },
      fault: (what) => void faults.push(what),
      opened: (page) => {
        visits.push({ page, faults });
        faults = [];
      },
      finished: () => {
        phone.opened('before and after');
        isRunning = false;
        sockets.splice(0).forEach((socket) => socket.close());
        done(visits);
      },
    };
    const engine = vm.createContext({ phone, atob, btoa, TextEncoder, TextDecoder });
    missing.forEach((name) => vm.runInContext(`delete ${name}`, engine));
    code.runInContext(engine);
    // it has broken before it could begin
    if (faults.length) phone.finished();
  });

/** Opens every page of the app on a stand-in phone, in both languages. */
export const openEveryPage = (os: Host['os']) =>
  void test(os, async (t) => {
    const bundle = makeBundle(os);
    // also where no page comes by
    await t.test('calls nothing that phones lack', () =>
      assert.equal(/.*\.(toSorted|fromAsync)\(.*/.exec(bundle)?.[0], undefined),
    );
    const code = new vm.Script(bundle, { filename: `${os}.js` });
    process.env.QEVLORA_HOST = await startBackend();
    const { default: config } = await import('../app.config.ts');
    const manifest = JSON.stringify(config);
    for (const language of ['fa', 'en'] as const)
      for (const { page, faults } of await visitPages(code, { os, language, manifest }))
        await t.test(`${language} ${page}`, () => {
          if (faults.length) throw new Error(faults.join('\n'));
        });
  });
