import type {
  FetchInfiniteQueryOptions,
  InfiniteData,
  QueryFunction,
  QueryKey,
  QueryOptions,
} from '@tanstack/react-query';

import { queryClient } from './queryClient';
import { fetchQuietly } from './renewQuietly';

/**
 * Renews a list from its first page on, until `isEnough`: the later ones go when that has succeeded, and come again as the
 * list is read. Never fails; the query tells, unless it is to be done quietly.
 */
export const renewPages = async <Page>(queryKey: QueryKey, isEnough = (_pages: Page[]) => true, isQuiet = false) => {
  const query = queryClient.getQueryCache().find({ queryKey });
  if (!query) return;
  await queryClient.cancelQueries({ queryKey, exact: true });
  // those of the query may be another renewal's, which has just been cancelled
  const options = (query.observers[0]?.options ?? query.options) as FetchInfiniteQueryOptions<Page>;
  const getPage = options.queryFn as QueryFunction<Page, QueryKey, unknown>;
  const held = (query.state.data as InfiniteData<Page> | undefined)?.pages.length ?? 0;
  let arrived: Page[] = [];
  const renewal = {
    ...options,
    pages: Infinity,
    queryFn: async (asked: Parameters<typeof getPage>[0]) => {
      const page = await getPage(asked);
      const { pageParam } = asked;
      const isLast = options.getNextPageParam?.(page, [...arrived, page], pageParam, [pageParam]) === undefined;
      // an empty answer in the middle would cut the list: it has to say so twice
      return isLast && arrived.length + 1 < held ? getPage(asked) : page;
    },
    getNextPageParam: (...loaded: Parameters<NonNullable<typeof options.getNextPageParam>>) => {
      [, arrived] = loaded;
      return isEnough(arrived) ? undefined : options.getNextPageParam?.(...loaded);
    },
    // the library goes on with the page that has failed: of many, some do on a bad network; a quiet try is one of many
    retry: (failures: number) => failures < arrived.length + Number(!isQuiet && options.retry),
    retryDelay: 1000,
  } as QueryOptions;
  await (isQuiet ? fetchQuietly(query, renewal) : query.fetch(renewal).catch(() => {}));
  // the query keeps those of its last fetch
  query.setOptions(options as QueryOptions);
};
