/*
 * Lets a test steer the server: order answers to coming requests, end tokens, announce an update,
 * move the loyalty time and put everything back. The testSwitches routes write the variables of
 * this module; orderedAnswers, a middleware, uses up the ordered answers, while pendingUpdate and
 * loyaltyTime hand out the rest. A reset also restores the samples of the other modules.
 */
import type { HttpBindings } from '@hono/node-server';
import { type Context, Hono, type Next } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { type Env, readBody, reply, textOf } from './http.ts';
import { restoreSamples } from './samples.ts';
import { expireTokens } from './users.ts';

/**
 * `times` is how many requests the order still serves. `query` names only the parameters that
 * matter; others in the request are ignored.
 */
type Answer = {
  method: string;
  path: string;
  query?: Record<string, string | number>;
  times: number;
  status?: number;
  body?: unknown;
  delay?: number;
  /** The connection breaks before the answer, in the middle of it, or there once the request has been carried out. */
  cut?: 'before' | 'middle' | 'after';
};

type Update = 'none' | 'optional' | 'forced';

let answers: Answer[] = [];
let update: Update = 'none';
let daysAhead = 0;

export const pendingUpdate = () => update;

/** The time of the loyalty programme, which a test may move by days. */
export const loyaltyTime = () => Date.now() + daysAhead * 86_400_000;

/**
 * "before" breaks the connection at once. Otherwise the start of a JSON body goes out and the
 * break follows after 100 ms, so that the client is left holding half an answer.
 */
const cutOff = (c: Context<Env>, place: Answer['cut']): Response => {
  const { outgoing } = c.env as HttpBindings;
  if (place === 'before') outgoing.destroy();
  const half = new ReadableStream({
    start(stream) {
      stream.enqueue(new TextEncoder().encode('{"status":"success","data":[{"id":1,"na'));
      setTimeout(() => outgoing.destroy(), 100);
    },
  });
  return new Response(half, { headers: { 'Content-Type': 'application/json' } });
};

/** Gives a request the answer that a test has ordered for it. */
export const orderedAnswers = async (c: Context<Env>, next: Next): Promise<Response | void> => {
  // The earliest matching order that is not used up wins. Values are compared as text, so an
  // ordered 2 matches "2" in the address.
  const answer = answers.find(
    ({ method, path, query, times }) =>
      times > 0 &&
      method === c.req.method &&
      path === c.req.path &&
      Object.entries(query ?? {}).every(([name, value]) => c.req.query(name) === String(value)),
  );
  if (!answer) return next();
  // Counted down before the delay, so a second request that arrives during the wait cannot use the
  // same order.
  answer.times -= 1;
  if (answer.delay) await new Promise((resolve) => setTimeout(resolve, answer.delay));
  if (answer.cut === 'after') {
    // The real handler runs first, so its changes are made although the client never gets the full
    // answer.
    await next();
    // Hono carries headers of an existing response over to the one that replaces it; clearing it
    // first prevents that.
    c.res = undefined;
    c.res = cutOff(c, answer.cut);
    return undefined;
  }
  if (answer.cut) return cutOff(c, answer.cut);
  // An order with only a delay slows the request down and then lets the real handler answer.
  if (answer.status === undefined && answer.body === undefined) return next();
  const status = (answer.status ?? 200) as ContentfulStatusCode;
  // A Response with either of these statuses must have no body; the constructor throws if given
  // one.
  if ([204, 304].includes(status)) return new Response(null, { status });
  return typeof answer.body === 'string' ? c.html(answer.body, status) : c.json(answer.body ?? {}, status);
};

export const testSwitches = new Hono<Env>()
  .post('/answers', async (c) => {
    const order = await readBody(c);
    // The order's own `times` overrides the 1, while method and path come last so that their
    // normalised forms win.
    answers.push({
      times: 1,
      ...order,
      method: (textOf(order.method) || 'GET').toUpperCase(),
      path: textOf(order.path),
    });
    return reply(c);
  })
  .post('/expire', async (c) => {
    expireTokens((await readBody(c)).refresh === true);
    return reply(c);
  })
  .post('/update', async (c) => {
    update = (textOf((await readBody(c)).kind) || 'none') as Update;
    return reply(c);
  })
  .post('/days', async (c) => {
    // Days add up: 3 and then 4 makes 7. Anything that is not a number adds nothing.
    daysAhead += Number((await readBody(c)).pass) || 0;
    return reply(c);
  })
  .post('/reset', (c) => {
    answers = [];
    daysAhead = 0;
    update = 'none';
    restoreSamples();
    return reply(c);
  });
