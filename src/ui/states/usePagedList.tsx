import type { FetchNextPageOptions, UseInfiniteQueryResult } from '@tanstack/react-query';
import { type ReactElement, type Ref, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { PageReader } from '@/data/cache/listInSight';
import { LayoutConstants } from '@/ui/layout/constants';
import { useFailureToast } from '@/ui/toast/useFailureToast';

import { Empty } from './Empty';
import { PullRefreshControl } from './PullRefreshControl';
import { RetryLine } from './RetryLine';
import { usePullRefresh } from './usePullRefresh';
import { viewportSkeletonCount } from './viewportSkeletonCount';

type PagedQuery = Pick<
  UseInfiniteQueryResult,
  | 'error'
  | 'errorUpdatedAt'
  | 'hasNextPage'
  | 'isError'
  | 'isFetching'
  | 'isFetchingNextPage'
  | 'isFetchNextPageError'
  | 'isPending'
  | 'isPlaceholderData'
> & {
  fetchNextPage: (options?: FetchNextPageOptions) => Promise<unknown>;
  refetch: () => Promise<unknown>;
  reader?: Ref<PageReader>;
};

type Options = {
  query: PagedQuery;
  /** How many rows the list shows. */
  length: number;
  /** One row while it loads, and its height: as many as fit stand in for the first page. */
  placeholder: ReactElement;
  placeholderHeight: number;
  /** Why the list could not be loaded. */
  errorText: string;
  /** What to do about it, in a line of its own where the list would be. */
  errorAdvice?: string;
  /** That there is nothing to show. */
  emptyText?: string;
  /** In place of the picture and text of an empty list. */
  whenEmpty?: ReactElement;
  /** What a pull and "try again" ask for, by default all pages that are there. */
  refresh?: () => Promise<unknown>;
  /** The list belongs to one thing, which may no longer exist. */
  isOfOneThing?: boolean;
  /** Off while another page covers the list: it loads no further. */
  isActive?: boolean;
};

/**
 * A long list that loads as it is read: spread the result on a `LongList`. It asks for the next page near the end, once
 * nothing else is being fetched, and says at its place what loads, has failed or is empty.
 */
export const usePagedList = ({
  query,
  length,
  placeholder,
  placeholderHeight,
  errorText,
  errorAdvice,
  emptyText,
  whenEmpty,
  refresh = query.refetch,
  isOfOneThing = false,
  isActive = true,
}: Options) => {
  const { value } = useTranlator();
  const { height } = useWindowDimensions();
  const { hasNextPage, isFetching, isError, isPending, fetchNextPage } = query;
  const pull = usePullRefresh(refresh);

  const readOn = () => void fetchNextPage({ cancelRefetch: false });
  const continueList = useEffectEvent(readOn);

  // the end may be reached while something else is fetched
  const [endReachedAt, setEndReachedAt] = useState(0);
  const isAtEnd = isActive && length > 0 && endReachedAt === length && hasNextPage;
  const isDue = isAtEnd && !isFetching && !query.isFetchNextPageError;
  useEffect(() => {
    if (isDue) continueList();
  }, [isDue]);

  // it could not be renewed: the rows stay, and the end of the list says nothing of it
  const isOutdated = length > 0 && isError && !query.isFetchNextPageError && !isFetching;
  useFailureToast({ failedAt: isOutdated ? query.errorUpdatedAt : 0, message: errorText, type: 'warning' });

  const retry = () => {
    if (isFetching) return;
    if (length > 0) readOn();
    else void refresh();
  };

  const renderEmpty = () => {
    if (isPending || query.isPlaceholderData || (isError && isFetching)) {
      const count = viewportSkeletonCount(height, placeholderHeight);
      return (
        <View accessibilityLabel={value.loading_text}>
          {Array.from({ length: count }, (_, row) => (
            <View key={row}>{placeholder}</View>
          ))}
        </View>
      );
    }
    if (!isError && whenEmpty) return whenEmpty;
    return (
      <View style={styles.empty}>
        <Empty
          showIcon
          failure={isOfOneThing ? query.error : undefined}
          title={isError && errorAdvice ? errorText : undefined}
          description={isError ? (errorAdvice ?? errorText) : emptyText}
          tryAgain={retry}
        />
      </View>
    );
  };

  const renderFooter = () => {
    if (!length || !(hasNextPage || query.isFetchNextPageError)) return undefined;
    // whatever stands there takes the same room: the last rows would be pushed to and fro
    return (
      <View style={{ minHeight: placeholderHeight }}>
        {query.isFetchNextPageError ? (
          <RetryLine message={errorText} disabled={isFetching} onPress={retry} />
        ) : (
          (query.isFetchingNextPage || isAtEnd) && placeholder
        )}
      </View>
    );
  };

  return {
    reader: query.reader,
    onEndReached: () => setEndReachedAt(length),
    onEndReachedThreshold: 1,
    refreshControl: <PullRefreshControl {...pull} />,
    ListEmptyComponent: renderEmpty(),
    ListFooterComponent: renderFooter(),
  };
};

const styles = StyleSheet.create({
  // as wide as the screen, whatever the list's own inset
  empty: {
    width: LayoutConstants.WIDTH,
    alignSelf: 'flex-start',
    left: '50%',
    marginLeft: -LayoutConstants.WIDTH / 2,
    paddingTop: 40,
  },
});
