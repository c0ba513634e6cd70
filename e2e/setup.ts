import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { access } from 'node:fs/promises';
import type { Server } from 'node:http';
import path from 'node:path';

import { APP, BACKEND } from './addresses.ts';
import { openBrowser } from './browser.ts';
import { serveFiles } from './fileServer.ts';

const folder = path.resolve(import.meta.dirname, '../dist/web');

let backend: ChildProcess | undefined;
let files: Server | undefined;

const startBackend = async () => {
  const started = spawn(process.execPath, ['backend/main.ts'], {
    env: { ...process.env, PORT: new URL(BACKEND).port },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  backend = started;
  const stopped = once(started, 'exit').then(() => {
    throw new Error('The back-end has stopped');
  });
  // it tells when it listens; asking its port might reach one that an earlier run has left behind
  await Promise.race([once(started.stdout, 'data'), stopped]);
};

const startFiles = async () => {
  await access(path.join(folder, 'index.html'));
  files = serveFiles(folder, Number(new URL(APP).port));
  await once(files, 'listening');
};

/** Without a browser this says so once, instead of every journey. */
const tryBrowser = async () => (await openBrowser()).close();

/** The exported browser build and a back-end of its own, for all journeys together. */
export const globalSetup = async () => {
  try {
    await Promise.all([startBackend(), startFiles(), tryBrowser()]);
  } catch (error) {
    globalTeardown();
    throw error;
  }
};

export const globalTeardown = () => {
  backend?.kill();
  files?.close();
};
