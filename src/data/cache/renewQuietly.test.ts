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
