/*
 * Starts the app on the loopback address, on the port from PORT or 8090, and hands the same server
 * to serveRealtime.
 */
import type { Server } from 'node:http';

import { serve } from '@hono/node-server';

import { app } from './app.ts';
import { serveRealtime } from './realtime.ts';

const port = Number(process.env.PORT ?? 8090);

const server = serve({ fetch: app.fetch, hostname: '127.0.0.1', port }, (listening) => {
  console.log(`Back-end: http://localhost:${listening.port} (the one-time code is 12345)`);
});
// A port already in use is reported here as an event, not as an exception.
server.on('error', (error) => {
  console.error(`The back-end cannot start: ${error.message}`);
  process.exit(1);
});
serveRealtime(server as Server);
