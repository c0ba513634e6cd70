import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { refetchFirstPage } from '@/data/cache/refetchFirstPage';
import { useIsSignedIn } from '@/data/session/owner';

import { followKey } from '../../following/useFollow';
import { useMyTrendsQuery } from '../queries';
import { TrendCover } from './TrendCover';
import { type FeedProps, TrendPages } from './TrendPages';

type Props = FeedProps & { onOpenHotFeed: () => void };

const feed = QUERY_KEYS.user.trendsFeed;
const isFollowing = () => queryClient.isMutating({ mutationKey: followKey }) > 0;

/** What those write whom the user follows. */
export const MyTrends = ({ onOpenHotFeed, ...props }: Props) => {
  const isFocused = useIsFocused();
  const isSignedIn = useIsSignedIn();
  const query = useMyTrendsQuery();

  useEffect(() => {
    if (!isFocused) return undefined;
    // somebody was followed on another page; on this one the reader keeps their place
    const renew = () => {
      if (queryClient.getQueryState(feed)?.isInvalidated) void refetchFirstPage(feed);
    };
    renew();
    if (!isFollowing()) return undefined;
    const stop = queryClient.getMutationCache().subscribe(() => {
      if (isFollowing()) return;
      stop();
      renew();
    });
    return stop;
  }, [isFocused]);

  const reload = async () => {
    if (isSignedIn) await query.refetch();
  };
  const followsNobody = query.isSuccess && !query.trends.length;
  if (!isSignedIn || followsNobody) return <TrendCover onRefresh={reload} onOpenHotFeed={onOpenHotFeed} />;
  return <TrendPages {...props} query={query} placeholder="reply" hideFollow />;
};
