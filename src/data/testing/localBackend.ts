import { type ChildProcess, execFileSync, spawn } from 'node:child_process';

import axios from 'axios';

import type { Config } from '@/core/config';

const findFreePort = `
  const server = require('node:net').createServer().listen(0, '127.0.0.1', () => {
    console.log(server.address().port);
    server.close();
  });`;
const port = execFileSync(process.execPath, ['-e', findFreePort], { encoding: 'utf8' }).trim();
const host = `http://127.0.0.1:${port}`;

/**
 * For tests that need real servers. The address has to be known before anything else is loaded:
 * `jest.mock('@/core/config', () => jest.requireActual('./localBackend').settings)`.
 */
export const settings: { config: Partial<Config> } = {
  config: { dataHost: host, identityHost: host, searchHost: host, captchaHeader: 'test', captchaToken: 'test' },
};

let backend: ChildProcess | undefined;

export const startBackend = async () => {
  const started = spawn(process.execPath, ['backend/main.ts'], {
    env: { ...process.env, PORT: port },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  backend = started;
  await new Promise<void>((resolve, reject) => {
    started.stdout.once('data', () => resolve());
    started.once('exit', () => reject(new Error('The local back-end did not start')));
  });
};

export const stopBackend = () => backend?.kill();

/** Works the back-end's switches: "expire", "answers", "days", "reset". */
export const switchBackend = (name: 'answers' | 'days' | 'expire' | 'reset', body: object = {}) =>
  axios({ method: 'post', url: `${host}/stand-in/${name}`, data: body });
