import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import path from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** Serves an exported browser build; every address that names no file opens the app. */
export const serveFiles = (folder: string, port: number) =>
  createServer(async (request, response) => {
    const asked = path.join(folder, path.normalize(new URL(request.url ?? '/', 'http://localhost').pathname));
    const file = path.extname(asked) ? asked : path.join(folder, 'index.html');
    try {
      const body = await readFile(file);
      response.writeHead(200, { 'Content-Type': types[path.extname(file)] ?? 'application/octet-stream' }).end(body);
    } catch {
      response.writeHead(404).end();
    }
  }).listen(port, 'localhost');
