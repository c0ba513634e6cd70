import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { after, test } from 'node:test';

import type { Browser, BrowserContext, Page } from 'playwright-core';

import { openBrowser } from './browser.ts';
import { startApp } from './servers.ts';

/** The app and its back-end: each file of journeys has its own, and a browser, for files run side by side. */
export let app: Awaited<ReturnType<typeof startApp>>;
let browser: Promise<Browser> | undefined;
const start = async () => {
  app = await startApp();
  return openBrowser(['--use-angle=swiftshader', '--enable-unsafe-swiftshader']);
};
after(async () => {
  app?.stop();
  await (await browser)?.close();
});

/** Asks the local back-end's test switches for something. */
export const backend = async (change: 'reset' | 'expire' | 'answers' | 'update' | 'days', body: object = {}) => {
  const reply = await fetch(`${app.backend}/stand-in/${change}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!reply.ok) throw new Error(`The back-end does not know "${change}"`);
};

/** What the phone holds before the app starts, by storage key. */
type Stored = Record<string, string>;

/** Somebody who has chosen a language and seen the introduction: the app opens on its tabs. */
export const settled = (language: 'fa' | 'en'): Stored => ({
  ASYNC_CHOOSED_LANGUAGE: language,
  ASYNC_HIDDEN_INTRO: 'true',
});

const store = (context: BrowserContext, stored: Stored) =>
  context.addInitScript((entries) => {
    // once: what the app changes stays changed after a restart
    if (localStorage.length) return;
    entries.forEach(([key, text]) => localStorage.setItem(`qevlora\\${key}`, text));
  }, Object.entries(stored));

type Options = {
  stored?: Stored;
  /** Path and query of the first address: "/?open=CoinDetail&idOrSlug=bitcoin". */
  at?: string;
  /** For a journey about motion itself: elsewhere nothing moves while it is pressed. */
  moves?: boolean;
};

type Steps = (page: Page, context: BrowserContext) => Promise<void>;

/** One journey on a phone-sized page. It waits for what it needs to see, never for a time; a failure leaves a picture. */
export const journey = (name: string, { stored = {}, at = '/', moves = false }: Options, steps: Steps) =>
  void test(name, { timeout: 120_000 }, async () => {
    // not in a hook: the test runner leaves a file alone with its first one when it is to run none of its journeys
    const opened = await (browser ??= start());
    await backend('reset');
    const context = await opened.newContext({
      viewport: { width: 390, height: 844 },
      hasTouch: true,
      reducedMotion: moves ? 'no-preference' : 'reduce',
    });
    context.setDefaultTimeout(30_000);
    await store(context, stored);
    const page = await context.newPage();
    const strangers: string[] = [];
    page.on('request', (request) => {
      const url = new URL(request.url());
      if (/^(http|ws)/.test(url.protocol) && url.hostname !== 'localhost') strangers.push(request.url());
    });
    try {
      await page.goto(app.address + at);
      await steps(page, context);
      if (strangers.length) throw new Error(`Requests left the machine: ${strangers.join(', ')}`);
    } catch (error) {
      const folder = path.resolve(import.meta.dirname, 'failures');
      mkdirSync(folder, { recursive: true });
      const picture = path.join(folder, `${name.replace(/\W+/g, '-')}.png`);
      // a page that has crashed cannot be drawn
      await page.screenshot({ path: picture }).catch(() => {});
      throw error;
    } finally {
      await context.close();
    }
  });
