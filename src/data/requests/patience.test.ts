import { TimeOut } from './errors';
import { waitWhileAlive } from './patience';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const second = 1000;

type Line = { moves?: number[]; endsAfter?: number; sleeps?: number; withdrawnAfter?: number };

it.each<[string, Line, { outcome: unknown; after: number }]>([
  ['nothing comes', {}, { outcome: new TimeOut(), after: 20 }],
  ['much comes slowly', { moves: [15, 30, 45], endsAfter: 50 }, { outcome: 'reply', after: 50 }],
  ['it stops half-way', { moves: [5, 10] }, { outcome: new TimeOut(), after: 30 }],
  ['the phone sleeps meanwhile', { sleeps: 600, endsAfter: 615 }, { outcome: 'reply', after: 615 }],
  ['it is withdrawn', { withdrawnAfter: 5 }, { outcome: new Error('canceled'), after: 5 }],
])('waits as long as something moves: %s', async (_what, line, expected) => {
  const { moves = [], endsAfter, sleeps = 0, withdrawnAfter } = line;
  const begun = Date.now();
  // this clock rests then, while timers are due when the phone wakes up
  jest.spyOn(performance, 'now').mockImplementation(() => Math.max(0, Date.now() - begun - sleeps * second));
  const withdrawal = new AbortController();
  const exchange = (signal: AbortSignal, noteLife: () => void) =>
    new Promise((resolve, reject) => {
      moves.forEach((time) => setTimeout(noteLife, time * second));
      if (endsAfter) setTimeout(resolve, endsAfter * second, 'reply');
      signal.addEventListener('abort', () => reject(new Error('canceled')));
    });
  if (withdrawnAfter) setTimeout(() => withdrawal.abort(), withdrawnAfter * second);
  const outcome = waitWhileAlive(withdrawal.signal, exchange)
    .catch((failure: unknown) => failure)
    .then((told) => ({ outcome: told, after: (Date.now() - begun) / second }));
  await jest.advanceTimersByTimeAsync(700 * second);
  await expect(outcome).resolves.toEqual(expected);
  expect(jest.getTimerCount()).toBe(0);
});
