// How long from launch to the first prices, next to an empty app of the same libraries? Both are exported builds that
// have been started before: in a browser whose processor is slowed four times, and in the phones' engine, if HERMES
// names its command. `npm run export:web` first, then `HERMES=… npm run bench:start`.
import { execFileSync } from 'node:child_process';
import path from 'node:path';

import type { Browser } from 'playwright-core';

import { openBrowser } from '../e2e/browser.ts';
import { serveFiles } from '../e2e/fileServer.ts';
import { startApp } from '../e2e/servers.ts';
import { preparePhoneStarts } from './phoneStart.ts';

const ROUNDS = { browser: 9, hermes: 31 };

/** Starts the app a second time, with what the first start has stored, until the text is on the screen. */
const measure = async (browser: Browser, url: string, text: string) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript((awaited) => {
    localStorage.setItem('qevlora\\ASYNC_CHOOSED_LANGUAGE', 'en');
    localStorage.setItem('qevlora\\ASYNC_HIDDEN_INTRO', 'true');
    const look = () => {
      if (document.querySelector('#root')?.textContent?.includes(awaited))
        document.title = `shown ${performance.now()}`;
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, text);
  const start = async () => {
    await page.goto(url);
    await page.waitForFunction(() => document.title.startsWith('shown'));
    return Number((await page.title()).split(' ')[1]);
  };
  await start();
  await page.waitForTimeout(1500); // the first start fills the caches
  await page.goto('about:blank'); // closing it is no part of the second
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const time = await start();
  await context.close();
  return time;
};

const median = (times: number[]) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

type Start = () => number | Promise<number>;
/** Starts them in turn, so that whatever else the machine does slows both. */
const compare = async (where: string, rounds: number, starts: { app: Start; empty: Start }) => {
  const [app, empty]: [number[], number[]] = [[], []];
  for (let round = 0; round < rounds; round++) {
    app.push(await starts.app());
    empty.push(await starts.empty());
  }
  const [own, floor] = [median(app), median(empty)];
  const ratio = (own / floor).toFixed(2);
  console.log(`${where}: app ${own.toFixed(0)} ms · empty app ${floor.toFixed(0)} ms · ratio ${ratio}`);
};

const app = await startApp();

const compareInBrowser = async () => {
  const folder = path.resolve(import.meta.dirname, '../dist/empty');
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder, 'bench/emptyApp']);
  const [emptyApp, browser] = await Promise.all([serveFiles(folder), openBrowser()]);
  await compare('browser', ROUNDS.browser, {
    app: () => measure(browser, app.address, process.argv[2] ?? 'BTC'),
    empty: () => measure(browser, emptyApp.address, 'ready'),
  });
  await browser.close();
  emptyApp.stop();
  app.stop();
};

const { HERMES } = process.env;
if (HERMES) await compare('Hermes', ROUNDS.hermes, await preparePhoneStarts(HERMES));
else console.log('Hermes: not measured, because HERMES names no engine');
await compareInBrowser();
