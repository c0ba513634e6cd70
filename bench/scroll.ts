// Do long lists scroll without dropping frames while prices tick? The exported build in a browser whose processor is
// slowed four times, flung by touch. `npm run export:web` first, then `npm run bench:scroll`;
// `npm run bench:scroll -- news` measures only that list.
import { setTimeout as wait } from 'node:timers/promises';

import type { Browser, CDPSession } from 'playwright-core';

import { openBrowser } from '../e2e/browser.ts';
import { startApp } from '../e2e/servers.ts';
import { signIn } from '../e2e/steps.ts';

/**
 * Each round calls measure anew and prints its own line; nothing is averaged, so the spread
 * between the three lines shows how far a figure can be relied on.
 */
const ROUNDS = 3;

type List = {
  name: string;
  address: string;
  flings: number;
  signedIn?: boolean;
  /** The request whose few sample rows are answered as two hundred. */
  lengthens?: string;
};

/**
 * The screen named here travels as JSON inside the query, because the tab to open is nested within
 * BottomTabs.
 */
const tab = (name: string) => `/?open=BottomTabs&screen=TabsInner&params={"screen":"${name}"}`;

const lists: List[] = [
  { name: '2,000 rows', address: '/?develop=coinRows', flings: 12 },
  { name: '2,000 messages', address: '/?develop=chat', flings: 12 },
  { name: 'market list', address: '/?open=HomeMarketList&kind=crypto', flings: 12 },
  { name: 'portfolio of 200 assets', address: tab('Portfolio'), flings: 12, signedIn: true },
  // exchanges have the same cards
  { name: 'gold platforms', address: '/?open=HomeGoldPlatformsList', flings: 12, lengthens: '/gold-platforms' },
  { name: 'hub', address: '/?open=Hub', flings: 12 },
  { name: 'comments', address: '/?open=Comments&type=ideas&entityOrTopicId=7001', flings: 12, lengthens: '/comments' },
  { name: 'leaderboard', address: '/?open=Leaderboard', flings: 12, lengthens: '/topics/ideas/leaderboard' },
  { name: 'news', address: tab('Watcher'), flings: 12 },
  // it ends there
  { name: 'home', address: '/', flings: 6 },
];

/** A finger thrown upwards; the list runs on by itself. */
const fling = async (devtools: CDPSession) => {
  // The protocol wants an empty list of touch points when the finger lifts, so leaving out `y`
  // produces one. An x of 195 is the middle of the 390 pixel wide page.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });
  await touch('touchStart', 650);
  // Eleven moves, from 610 down to 210, take the finger 440 pixels up from where it landed, about
  // one step of 40 pixels per frame at 60 Hz. The pauses matter: moves sent all at once would not
  // give the list the speed of a real fling.
  for (let y = 610; y >= 210; y -= 40) {
    await touch('touchMove', y);
    await wait(16);
  }
  await touch('touchEnd');
  // The recording goes on during this pause, so frames of the list running on by itself count as
  // well.
  await wait(400);
};

type Frame = { state: string; scroll_state: string; has_missing_content: boolean };
type TraceEvent = { name: string; ph: string; args: { frame_reporter?: Frame } };

/** What the browser itself reports of the frames in which something scrolled. */
const recordFrames = async (devtools: CDPSession, scroll: () => Promise<void>) => {
  // Filled by the listener below while the trace is handed over, and complete only once `ended`
  // has resolved.
  const frames: Frame[] = [];
  devtools.on('Tracing.dataCollected', ({ value }) => {
    for (const { name, ph, args } of value as unknown as TraceEvent[]) {
      // A frame's report is an asynchronous event with a beginning and an end. Taking only the
      // beginning, "b", counts each report once.
      const frame = name === 'PipelineReporter' && ph === 'b' ? args.frame_reporter : undefined;
      // Frames drawn for other reasons, such as a ticking price while the list rests, say nothing
      // about scrolling and are left out.
      if (frame && frame.scroll_state !== 'SCROLL_NONE') frames.push(frame);
    }
  });
  const traceConfig = { includedCategories: ['benchmark', 'cc'] };
  await devtools.send('Tracing.start', { transferMode: 'ReportEvents', traceConfig });
  await scroll();
  // Listens before the trace is told to end, as the event could otherwise pass unnoticed and the
  // wait would never finish. The browser sends the collected data first and this event last.
  const ended = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await ended;
  return frames;
};

const LONG = 200;

const app = await startApp();

/**
 * Tells the local back-end what to reply to a GET of this path. Without a `query`, JSON.stringify
 * drops the key altogether. The order has to arrive before the page asks, so callers await it.
 */
const orderAnswer = (path: string, body: object, query?: object) =>
  fetch(`${app.backend}/stand-in/answers`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ method: 'GET', path: `/app/api/v1${path}`, query, times: 100, status: 200, body }),
  });

/** The sample rows again and again, each time under new ids. */
const lengthen = async (request: string) => {
  const path = `/pub${request}`;
  const reply = await fetch(`${app.backend}/app/api/v1${path}?topic_id=7001&limit=50`);
  const { data: samples } = (await reply.json()) as { data: { id: number }[] };
  // With 3 samples, row 3 is sample 0 again (3 % 3) under id 4. The ids run from 1 to 200 without
  // repeats, whatever ids the samples had.
  const data = Array.from({ length: LONG }, (_, index) => ({ ...samples[index % samples.length], id: index + 1 }));
  await orderAnswer(path, { status: 'success', data, meta: { count: LONG } });
};

/** What the phone of a user with a large portfolio holds. */
const signInOnce = async (browser: Browser) => {
  const asset = { name: 'Asset', symbol: 'AST', amount: '12.5', usd: 20, value_usd: 250, pnl_usd: -3, pnl_irt: 4e5 };
  const assets = Array.from({ length: LONG }, (_, index) => ({ ...asset, asset_id: index + 1 }));
  const data = { id: 'large', name: 'Large', value_usd: 50_000, assets };
  // Ordered before the sign-in, so that the portfolio is already the large one when the app first
  // asks for it.
  await orderAnswer('/portfolio', { status: 'success', data }, { is_default: 'true' });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(`${app.address}/?open=Login`);
  await signIn(page);
  await page.getByRole('tab').first().waitFor();
  // Takes cookies and local storage along, since closing the context discards them. The measured
  // context then starts from this state.
  const stored = await context.storageState();
  await context.close();
  return stored;
};

const measure = async (browser: Browser, { address, flings, signedIn, lengthens }: List) => {
  if (lengthens) await lengthen(lengthens);
  // The sign-in happens in a context of its own, at full speed and outside the trace.
  const storageState = signedIn ? await signInOnce(browser) : undefined;
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, storageState });
  const page = await context.newPage();
  // Runs before the page's own scripts, so the app finds a language and a seen introduction at its
  // very start and opens the list directly.
  await page.addInitScript(() => {
    localStorage.setItem('qevlora\\ASYNC_CHOOSED_LANGUAGE', 'fa');
    localStorage.setItem('qevlora\\ASYNC_HIDDEN_INTRO', 'true');
  });
  await page.goto(app.address + address);
  // no waiting for a text here: what that leaves in the page slows its scrolling
  await wait(4000);
  const devtools = await context.newCDPSession(page);
  // Slowed only now, after loading, so that the four seconds above are enough and only the
  // scrolling bears the load.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const frames = await recordFrames(devtools, async () => {
    for (let count = 0; count < flings; count++) await fling(devtools);
  });
  await context.close();
  // With 500 frames presented in full, 20 in part and 7 dropped, the line reads 520 shown (20
  // early), 7 dropped. Frames with missing content are counted across all states, so they overlap
  // with the other figures and must not be added to them.
  const count = (state: string) => frames.filter((frame) => frame.state === state).length;
  const [complete, early] = [count('STATE_PRESENTED_ALL'), count('STATE_PRESENTED_PARTIAL')];
  const unfinished = frames.filter((frame) => frame.has_missing_content).length;
  return (
    `${complete + early} frames shown (${early} before the app had answered the scroll), ` +
    `${count('STATE_DROPPED')} dropped, ${unfinished} with parts missing`
  );
};

const browser = await openBrowser();
const asked = process.argv.slice(2);
// Names must match exactly, so one with spaces needs quotes in the shell. Several may be given,
// and an unknown one selects nothing.
for (const list of lists.filter(({ name }) => !asked.length || asked.includes(name))) {
  for (let round = 0; round < ROUNDS; round++) {
    console.log(`${list.name}: ${await measure(browser, list)}`);
  }
}
await browser.close();
// Ends the process outright, whatever the app started above still holds open.
process.exit();
