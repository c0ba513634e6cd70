import { queryClient } from '../cache/queryClient';
import { changeOwner } from '../session/owner';
import { changeCount } from './changeCount';
import { createRecordChange } from './recordChange';

type Post = { id: number; isLiked: boolean; likes: number };

const feed = ['user', 'feed'];
const page = ['user', 'page', 1];
const untouched: Post = { id: 1, isLiked: false, likes: 3 };
const liked: Post = { id: 1, isLiked: true, likes: 4 };

const send = jest.fn<Promise<unknown>, [number, boolean]>();
const ask = jest.fn<Promise<boolean>, [number]>();
const kind = {
  name: 'like',
  show: (post: Partial<Post>, id: number, isLiked: boolean) =>
    post.id === id && post.isLiked === !isLiked
      ? { ...post, isLiked, likes: changeCount(post.likes ?? 0, isLiked) }
      : post,
  send,
  ask,
};
const change = createRecordChange(kind);
const press = (value: boolean) => change({ id: 1, former: !value, value });

const getShown = () => [
  queryClient.getQueryData<{ pages: Post[][] }>(feed)?.pages[0]?.[0],
  queryClient.getQueryData<{ post: Post }>(page)?.post,
];
const isMarked = (queryKey: string[]) => queryClient.getQueryState(queryKey)?.isInvalidated;
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
const lost = { status: 0, message: '' };
const refused = { status: 403, message: 'No' };

beforeEach(() => {
  queryClient.setQueryData(feed, { pages: [[untouched, { ...untouched, id: 2 }]], pageParams: [1] });
  queryClient.setQueryData(page, { post: untouched });
  send.mockResolvedValue(undefined);
});
afterEach(() => {
  jest.resetAllMocks();
  queryClient.clear();
});

test('a press shows at once in every copy of the record, and no other record is touched', async () => {
  const other = queryClient.getQueryData<{ pages: Post[][] }>(feed)?.pages[0]?.[1];
  const answered = press(true);
  expect(getShown()).toEqual([liked, liked]);
  expect(queryClient.getQueryData<{ pages: Post[][] }>(feed)?.pages[0]?.[1]).toBe(other);
  expect(await answered).toBe(true);
});

test('a reply that was asked for before the answer brings no former state back, a later one tells the truth', async () => {
  const early = Promise.withResolvers<{ post: Post }>();
  const asked = queryClient.fetchQuery({ queryKey: page, queryFn: () => early.promise });
  await press(true);
  early.resolve({ post: untouched });
  await asked;
  expect(getShown()).toEqual([liked, liked]);

  // the user has taken it back on another phone
  await queryClient.fetchQuery({ queryKey: page, queryFn: () => ({ post: untouched }) });
  expect(getShown()[1]).toEqual(untouched);
});

test('a request that is withdrawn does not take the press along', async () => {
  void queryClient.fetchQuery({ queryKey: page, queryFn: () => new Promise(() => {}) }).catch(() => {});
  const answered = press(true);
  await queryClient.cancelQueries({ queryKey: page });
  expect(getShown()[1]).toEqual(liked);
  await answered;
});

test.each([
  ['the first one is refused', [refused], [true, false, true], [true, true]],
  ['the first one gets lost', [lost], [true, false], [true, false]],
  ['all are taken', [], [true, false], [true, false]],
])('the last of several quick presses counts when %s', async (_when, failures, presses, sent) => {
  for (const failure of failures) send.mockRejectedValueOnce(failure);
  ask.mockRejectedValue(lost);
  const outcomes = presses.map(press);
  const last = presses.at(-1)!;
  expect(await Promise.all(outcomes)).toEqual([last, ...presses.slice(1).map(() => undefined)]);
  expect(getShown()).toEqual(last ? [liked, liked] : [untouched, untouched]);
  expect(send.mock.calls).toEqual(sent.map((isLiked) => [1, isLiked]));
});

test.each([
  ['refused', refused, true, untouched],
  ['lost, and the server has not got it', lost, false, untouched],
  ['lost, and nobody can tell', lost, undefined, untouched],
  ['lost on its way back', lost, true, liked],
])('a press that is %s', async (_what, failure, held, shown) => {
  send.mockRejectedValue(failure);
  if (held === undefined) ask.mockRejectedValue(lost);
  else ask.mockResolvedValue(held);
  const outcome = await press(true).catch((reason: unknown) => reason);
  expect(outcome).toEqual(shown === liked ? true : failure);
  expect(getShown()).toEqual([shown, shown]);
});

test('nobody waits long for a server that no longer answers', async () => {
  jest.useFakeTimers();
  send.mockRejectedValue(lost);
  ask.mockReturnValue(new Promise(() => {}));
  const outcome = press(true).catch((reason: unknown) => reason);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await outcome).toBe(lost);
  expect(getShown()).toEqual([untouched, untouched]);
  jest.useRealTimers();
});

test.each([
  ['has it', true, [true], liked],
  ['has not got it', false, [true, true], liked],
  ['does not tell', undefined, [true], untouched],
])(
  'after a press of which nobody knows, a request that toggles waits for an answer: the server %s',
  async (_what, held, sent, shown) => {
    const toggle = createRecordChange<number, boolean>({ ...kind, name: 'toggle', toggles: () => true });
    const pressAgain = () => toggle({ id: 1, former: false, value: true }).catch(() => {});
    send.mockRejectedValueOnce(lost);
    ask.mockRejectedValue(lost);
    await pressAgain();
    expect(getShown()).toEqual([untouched, untouched]);

    if (held !== undefined) ask.mockResolvedValue(held);
    await pressAgain();
    expect(getShown()).toEqual([shown, shown]);
    expect(send.mock.calls).toEqual(sent.map((isLiked) => [1, isLiked]));
  },
);

test('a request that toggles is not sent on what a guest had seen', async () => {
  const toggle = createRecordChange<number, boolean>({ ...kind, name: 'toggle', toggles: () => true });
  for (const queryKey of [feed, page]) queryClient.getQueryCache().find({ queryKey })?.setState({ dataUpdatedAt: 0 });
  ask.mockResolvedValue(true);
  expect(await toggle({ id: 1, former: false, value: true })).toBe(true);
  expect(send).not.toHaveBeenCalled();
});

test('closed pages that hold the record ask anew when they open, others do not', async () => {
  queryClient.setQueryData(['user', 'others'], [{ ...untouched, id: 2 }]);
  await press(true);
  expect([feed, ['user', 'others']].map(isMarked)).toEqual([true, false]);
});

test('a press of somebody who has left changes nothing for the next user', async () => {
  send.mockImplementation(async () => {
    await settle();
    throw refused;
  });
  const outcome = press(true).catch((reason: unknown) => reason);
  await changeOwner();
  queryClient.setQueryData(page, { post: liked });
  expect(await outcome).toBe(refused);
  expect(getShown()[1]).toEqual(liked);
});
