import { createOnce, sendAndFind, UnknownOutcome } from './lostAnswer';

afterEach(() => jest.useRealTimers());

const lost = { status: 0, message: '' };
const refused = { status: 400, message: 'Too many' };

test.each([
  ['refused', [refused], 'new'],
  ['lost', [lost], 'found'],
  ['lost, then refused', [lost, refused], 'found'],
])('after a try that was %s the next one knows whether to look for it', async (name, failures, outcome) => {
  let canFind = false;
  const find = async () => (canFind ? 'found' : undefined);
  for (const failure of failures) {
    await expect(createOnce({ name, create: () => Promise.reject(failure), find })).rejects.toBe(failure);
  }
  canFind = true;
  expect(await createOnce({ name, create: async () => 'new', find })).toBe(outcome);
});

test.each([
  ['on a line on which nothing moves', { ...lost, hasTimedOut: true }],
  ['while the server cannot tell what it holds', { status: 503, message: '' }],
])('a second try %s sends nothing', async (name, failure) => {
  const create = jest.fn().mockRejectedValue(lost);
  const find = () => Promise.reject(failure);
  const press = () => createOnce({ name, create, find });
  await expect(press()).rejects.toBeInstanceOf(UnknownOutcome);
  await expect(press()).rejects.toBeInstanceOf(UnknownOutcome);
  expect(create).toHaveBeenCalledTimes(1);
});

test.each([
  ['at once', 0, 25],
  ['late', 23, 28],
])(
  'nobody waits for ever to learn what has become of an answer that got lost %s',
  async (_when, lostAfter, toldAfter) => {
    jest.useFakeTimers();
    const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
    const send = () => new Promise((_resolve, reject) => setTimeout(reject, lostAfter * 1000, lost));
    const told = jest.fn();
    void sendAndFind(send, () => new Promise(() => {})).catch(told);
    await seconds(toldAfter - 1);
    expect(told).not.toHaveBeenCalled();
    await seconds(1);
    expect(told).toHaveBeenCalledWith(expect.any(UnknownOutcome));
  },
);

test.each([
  ['a network that is back after three questions has them answered', [lost, lost], 'found', 3],
  ['a server that is down is asked once', [{ status: 503, message: '' }], UnknownOutcome, 1],
])('%s', async (_case, failures, outcome, questions) => {
  jest.useFakeTimers();
  const find = jest.fn().mockResolvedValue('found');
  failures.forEach((failure) => find.mockRejectedValueOnce(failure));
  const told = sendAndFind(() => Promise.reject(lost), find).catch((failure: Error) => failure.constructor);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await told).toBe(outcome);
  expect(find).toHaveBeenCalledTimes(questions);
});
