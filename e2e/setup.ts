import { type ChildProcess, spawn } from 'node:child_process';
import type { Server } from 'node:http';
import path from 'node:path';

import { APP, BACKEND } from './addresses.ts';
import { serveFiles } from './fileServer.ts';

let backend: ChildProcess;
let files: Server;

const answers = async (url: string) => {
  for (let tries = 0; tries < 100; tries++) {
    if (
      await fetch(url).then(
        (reply) => reply.ok,
        () => false,
      )
    )
      return;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error(`Nothing answers at ${url}`);
};

/** The exported browser build and a back-end of its own, for all journeys together. */
export const globalSetup = async () => {
  backend = spawn(process.execPath, ['backend/main.ts'], {
    env: { ...process.env, PORT: new URL(BACKEND).port },
    stdio: 'ignore',
  });
  files = serveFiles(path.resolve(import.meta.dirname, '../dist/web'), Number(new URL(APP).port));
  await Promise.all([answers(`${BACKEND}/app/api/v1/pub/setting`), answers(APP)]);
};

export const globalTeardown = () => {
  backend.kill();
  files.close();
};
