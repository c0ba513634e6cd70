import { type ChildProcess, spawn } from 'node:child_process';
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import path from 'node:path';

import { APP, BACKEND } from './addresses.ts';

const root = path.resolve(import.meta.dirname, '../dist/web');
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

let backend: ChildProcess;
let files: Server;

const answers = async (url: string) => {
  for (let tries = 0; tries < 100; tries++) {
    if (await fetch(url).then((reply) => reply.ok, () => false)) return;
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
  files = createServer(async (request, response) => {
    const asked = path.join(root, path.normalize(new URL(request.url ?? '/', APP).pathname));
    const file = path.extname(asked) ? asked : path.join(root, 'index.html');
    try {
      const body = await readFile(file);
      response.writeHead(200, { 'Content-Type': types[path.extname(file)] ?? 'application/octet-stream' }).end(body);
    } catch {
      response.writeHead(404).end();
    }
  }).listen(Number(new URL(APP).port), 'localhost');
  await Promise.all([answers(`${BACKEND}/app/api/v1/pub/setting`), answers(APP)]);
};

export const globalTeardown = () => {
  backend.kill();
  files.close();
};
