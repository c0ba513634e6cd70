import { QueryObserver } from '@tanstack/react-query';

import { queryClient } from './queryClient';
import { renewQuietly } from './renewQuietly';

test('a list that cannot be renewed stays as it is, with what was added to it meanwhile', async () => {
  const answer = Promise.withResolvers<string[]>();
  const queryKey = ['list'];
  const list = new QueryObserver(queryClient, {
    queryKey,
    queryFn: () => answer.promise,
    initialData: ['old'],
    staleTime: Infinity,
    retry: false,
  });
  const stop = list.subscribe(() => {});
  const renewal = renewQuietly(queryKey);
  queryClient.setQueryData(queryKey, ['new', 'old']);
  answer.reject(new Error('No network'));
  expect(await renewal).toBe(false);
  expect(list.getCurrentResult()).toMatchObject({ data: ['new', 'old'], isError: false, isFetching: false });
  stop();
  queryClient.clear();
});

test('what the server knows no longer says so', async () => {
  const queryKey = ['sold'];
  const gone = { status: 404, message: '' };
  const queryFn = () => Promise.reject(gone);
  const asset = new QueryObserver(queryClient, { queryKey, queryFn, initialData: 'old', staleTime: Infinity });
  const stop = asset.subscribe(() => {});
  expect(await renewQuietly(queryKey)).toBe(false);
  expect(asset.getCurrentResult()).toMatchObject({ isError: true, error: gone });
  stop();
  queryClient.clear();
});

test('a first load that fails meanwhile says so', async () => {
  const queryKey = ['new'];
  const list = new QueryObserver(queryClient, { queryKey, queryFn: () => Promise.reject(new Error('No network')) });
  const stop = list.subscribe(() => {});
  await renewQuietly(queryKey);
  expect(list.getCurrentResult().isError).toBe(true);
  stop();
  queryClient.clear();
});

test('what somebody asks for meanwhile fails as usual', async () => {
  const queryKey = ['pulled'];
  const queryFn = () => Promise.reject(new Error('No network'));
  const list = new QueryObserver(queryClient, { queryKey, queryFn, initialData: 'old', staleTime: Infinity });
  const stop = list.subscribe(() => {});
  await renewQuietly(queryKey);
  expect(list.getCurrentResult().isError).toBe(false);
  await Promise.all([renewQuietly(queryKey), list.refetch()]);
  expect(list.getCurrentResult().isError).toBe(true);
  stop();
  queryClient.clear();
});

test('what has never come is asked for behind "try again", which asks by itself', async () => {
  const queryKey = ['missing'];
  const answers: PromiseWithResolvers<string>[] = [];
  const signals: AbortSignal[] = [];
  const queryFn = ({ signal }: { signal: AbortSignal }) => {
    signals.push(signal);
    const answer = Promise.withResolvers<string>();
    answers.push(answer);
    return answer.promise;
  };
  const page = new QueryObserver(queryClient, { queryKey, queryFn });
  const stop = page.subscribe(() => {});
  const fail = async (request: number) => {
    answers[request]!.reject(new Error('No network'));
    await new Promise((resolve) => setTimeout(resolve, 0));
  };
  const failed = { isError: true, isFetching: false };
  await fail(0);

  void renewQuietly(queryKey);
  void renewQuietly(queryKey);
  expect(answers).toHaveLength(2);
  expect(page.getCurrentResult()).toMatchObject(failed);
  const { errorUpdatedAt } = page.getCurrentResult();
  await fail(1);
  expect(page.getCurrentResult()).toMatchObject({ ...failed, errorUpdatedAt });

  const quiet = renewQuietly(queryKey);
  void page.refetch();
  expect(page.getCurrentResult()).toMatchObject({ isPending: true, isFetching: true });
  expect(signals[2]!.aborted).toBe(true);
  answers[3]!.resolve('here');
  expect(await quiet).toBe(true);
  expect(page.getCurrentResult()).toMatchObject({ data: 'here', isFetching: false });
  stop();
  queryClient.clear();
});
