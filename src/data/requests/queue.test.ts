import { AdvancedRequestQueue, type RequestPriority as Priority, RequestPriority } from './queue';

const { HIGH, NORMAL, LOW } = RequestPriority;

let queue: AdvancedRequestQueue;
let begun: number;
let starts: [string, number][];

beforeEach(() => {
  jest.useFakeTimers();
  begun = Date.now();
  starts = [];
  queue = new AdvancedRequestQueue();
  queue.updateConfig({ delayBetweenRequests: 100 });
});
afterEach(() => jest.useRealTimers());

/** A request that takes 300 ms. */
const add = (url: string, priority?: Priority) =>
  queue.enqueue({
    url,
    baseUrl: '',
    method: 'GET',
    priority,
    execute: () => {
      starts.push([url, Date.now() - begun]);
      return new Promise((resolve) => setTimeout(resolve, 300, url));
    },
  });

it('spaces the starts and lets only so many go in a time', async () => {
  Array.from('abcdefghijk').forEach((url) => add(url));
  await jest.advanceTimersByTimeAsync(5000);
  expect(starts).toEqual([
    ['a', 0],
    ['b', 100],
    ['c', 100],
    ['d', 100],
    ['e', 100],
    ['f', 1500],
    ['g', 1500],
    ['h', 1500],
    ['i', 1500],
    ['j', 1500],
    ['k', 3000],
  ]);
});

it('starts the urgent first, equals in the order of their arrival', async () => {
  queue.updateConfig({ maxConcurrentRequests: 1, rateLimitEnabled: false });
  add('first');
  add('low', LOW);
  add('normal 1');
  add('high 1', HIGH);
  add('normal 2', NORMAL);
  add('high 2', HIGH);
  await jest.advanceTimersByTimeAsync(3000);
  expect(starts.map(([url]) => url)).toEqual(['first', 'high 1', 'high 2', 'normal 1', 'normal 2', 'low']);
});

it('never runs a withdrawn request, and gives its slot to the next', async () => {
  queue.updateConfig({ maxConcurrentRequests: 2 });
  const [running, delayed, waiting, next] = ['running', 'delayed', 'waiting', 'next'].map((url) => add(url));
  await jest.advanceTimersByTimeAsync(50);
  for (const handle of [running, delayed, waiting]) handle?.cancelToken.cancel();

  await expect(waiting?.promise).resolves.toMatchObject({ cancelled: true, status: 'cancelled' });
  await jest.advanceTimersByTimeAsync(2000);
  await expect(delayed?.promise).resolves.toMatchObject({ cancelled: true });
  await expect(running?.promise).resolves.toBe('running');
  await expect(next?.promise).resolves.toBe('next');
  expect(starts.map(([url]) => url)).toEqual(['running', 'next']);
  expect(queue.getStats()).toMatchObject({ totalRequests: 4, cancelledRequests: 2, successfulRequests: 2 });
});

it('goes on after a failure, and passes it on unchanged', async () => {
  const failure = { message: 'no', status: 500 };
  queue.updateConfig({ maxConcurrentRequests: 1 });
  const failed = queue.enqueue({ url: '', baseUrl: '', method: 'GET', execute: () => Promise.reject(failure) });
  const next = add('next');
  await expect(Promise.all([failed.promise, jest.advanceTimersByTimeAsync(1000)])).rejects.toBe(failure);
  await jest.advanceTimersByTimeAsync(1000);
  await expect(next.promise).resolves.toBe('next');
});

it('gives the slot of a request that hangs to the next, and asks again what got lost on the way', async () => {
  queue.updateConfig({ maxConcurrentRequests: 2 });
  const lost = (url: string, isQuestion: boolean) => {
    let tries = 0;
    const execute = () => {
      starts.push([url, Date.now() - begun]);
      tries += 1;
      return tries > 1 ? Promise.resolve(url) : new Promise<string>(() => {});
    };
    return queue.enqueue({ url, baseUrl: '', method: 'POST', execute, isQuestion }).promise;
  };
  const question = lost('question', true);
  void lost('order', false);
  add('next');
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(question).resolves.toBe('question');
  expect(starts).toEqual([
    ['question', 0],
    ['order', 100],
    ['next', 5100],
    ['question', 5500],
  ]);
});

it('asks again for what got lost when all the others have been answered', async () => {
  let tries = 0;
  const execute = () => {
    tries += 1;
    return tries > 1 ? Promise.resolve('found') : new Promise<string>(() => {});
  };
  const { promise } = queue.enqueue({ url: '', baseUrl: '', method: 'GET', execute, isQuestion: true });
  await jest.advanceTimersByTimeAsync(3000);
  const answerLate = () => new Promise((resolve) => setTimeout(resolve, 2500));
  queue.enqueue({ url: '', baseUrl: '', method: 'GET', execute: answerLate });
  await jest.advanceTimersByTimeAsync(4000);
  expect(tries).toBe(2);
  await expect(promise).resolves.toBe('found');
});

it('lets a slow answer keep its slot, and never asks for it twice', async () => {
  queue.updateConfig({ maxConcurrentRequests: 1 });
  const execute = async (noteLife: () => void) => {
    starts.push(['slow', Date.now() - begun]);
    for (let second = 0; second < 12; second += 1) {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      noteLife();
    }
  };
  void queue.enqueue({ url: '', baseUrl: '', method: 'GET', execute, isQuestion: true });
  add('next');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(starts.map(([url]) => url)).toEqual(['slow', 'next']);
  expect(starts[1]![1]).toBeGreaterThanOrEqual(12_000);
});

it('waits for the answer that is arriving when the first try of its question fails', async () => {
  let tries = 0;
  const execute = async (noteLife: () => void) => {
    tries += 1;
    const isLost = tries === 1;
    for (let second = 0; second < 20; second += 1) {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      if (!isLost) noteLife();
    }
    if (isLost) throw new Error('No answer in time');
    return 'slow';
  };
  const { promise } = queue.enqueue({ url: '', baseUrl: '', method: 'GET', execute, isQuestion: true });
  promise.catch(() => {});
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(promise).resolves.toBe('slow');
  expect(tries).toBe(2);
});

it('does not wait for the clock to catch up after it was set back', async () => {
  Array.from('abcde').forEach((url) => add(url));
  await jest.advanceTimersByTimeAsync(1000);
  jest.setSystemTime(begun - 3_600_000);
  const late = add('late');
  await jest.advanceTimersByTimeAsync(500);
  await expect(late.promise).resolves.toBe('late');
});
