import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { refetchFirstPage } from '@/data/cache/refetchFirstPage';
import { useIsSignedIn } from '@/data/session/owner';

import { useMyTrendsQuery } from '../queries';
import { TrendCover } from './TrendCover';
import { type FeedProps, TrendPages } from './TrendPages';

type Props = FeedProps & { onOpenHotFeed: () => void };

const feed = QUERY_KEYS.user.trendsFeed;

/** What those write whom the user follows. */
export const MyTrends = ({ onOpenHotFeed, ...props }: Props) => {
  const isFocused = useIsFocused();
  const isSignedIn = useIsSignedIn();
  const query = useMyTrendsQuery();
  const followsNobody = query.isSuccess && !query.trends.length;
  // a follow that was pressed before this page opened may be answered later
  const isOutdated = followsNobody && query.isStale;

  useEffect(() => {
    // somebody was followed on another page; on this one the reader keeps their place
    if (isFocused && queryClient.getQueryState(feed)?.isInvalidated) void refetchFirstPage(feed);
  }, [isFocused, isOutdated]);

  const reload = async () => {
    if (isSignedIn) await query.refetch();
  };
  if (!isSignedIn || followsNobody) return <TrendCover onRefresh={reload} onOpenHotFeed={onOpenHotFeed} />;
  return <TrendPages {...props} query={query} placeholder="reply" hideFollow />;
};
