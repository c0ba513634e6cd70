import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { access } from 'node:fs/promises';
import path from 'node:path';

import { serveFiles } from './fileServer.ts';

const startBackend = async () => {
  const started = spawn(process.execPath, ['backend/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const stopped = once(started, 'exit').then(() => {
    throw new Error('The back-end has stopped');
  });
  // it tells where it listens, once it does
  const [told] = (await Promise.race([once(started.stdout, 'data'), stopped])) as [Buffer];
  const [address = ''] = /http:\S+/.exec(told.toString()) ?? [];
  const stop = () => void started.kill();
  process.once('exit', stop); // also after a failure
  return { address, stop };
};

export const webBuild = path.resolve(import.meta.dirname, '../dist/web');

/** The exported browser build and a back-end of its own, on ports that are free. */
export const startApp = async () => {
  await access(webBuild);
  const backend = await startBackend();
  const app = await serveFiles(webBuild, backend.address);
  return {
    address: app.address,
    backend: backend.address,
    stop: () => {
      app.stop();
      backend.stop();
    },
  };
};
