import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** The back-end that `npm run export:web` writes into the app. */
const BUILT_IN = 'localhost:8190';

/** Serves an exported browser build, which finds the given back-end; every address that names no file opens the app. */
export const serveFiles = async (folder: string, backend?: string) => {
  const read = async (file: string) => {
    const body = await readFile(file);
    return backend && file.endsWith('.js') ? body.toString().replaceAll(BUILT_IN, new URL(backend).host) : body;
  };
  const server = createServer(async (request, response) => {
    const asked = path.join(folder, path.normalize(new URL(request.url ?? '/', 'http://localhost').pathname));
    const file = path.extname(asked) ? asked : path.join(folder, 'index.html');
    try {
      const body = await read(file);
      response.writeHead(200, { 'Content-Type': types[path.extname(file)] ?? 'application/octet-stream' }).end(body);
    } catch {
      response.writeHead(404).end();
    }
  }).listen(0, 'localhost');
  await once(server, 'listening');
  return { address: `http://localhost:${(server.address() as AddressInfo).port}`, stop: () => void server.close() };
};
