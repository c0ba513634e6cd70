import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { renewPages } from '@/data/cache/renewPages';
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
  /** Somebody was followed, or no longer is, since the feed was asked for. */
  const isOutdated = useRef(false);
  const [edition, setEdition] = useState(0);

  useEffect(() => {
    const note = () => {
      if (isFollowing()) isOutdated.current = true;
    };
    note();
    return queryClient.getMutationCache().subscribe(note);
  }, []);

  useEffect(() => {
    if (!isFocused) return undefined;
    // for what happens on other pages; on this one the reader keeps their place
    const renew = async () => {
      if (!isOutdated.current) return;
      isOutdated.current = false;
      await renewPages(feed);
      if (queryClient.getQueryState(feed)?.status === 'success') setEdition((former) => former + 1);
      else isOutdated.current = true;
    };
    if (!isFollowing()) {
      void renew();
      return undefined;
    }
    const stop = queryClient.getMutationCache().subscribe(() => {
      if (isFollowing()) return;
      stop();
      void renew();
    });
    return stop;
  }, [isFocused]);

  const reload = async () => {
    if (isSignedIn) await query.refetch();
  };
  const followsNobody = query.isSuccess && !query.data.length;
  if (!isSignedIn || followsNobody) return <TrendCover onRefresh={reload} onOpenHotFeed={onOpenHotFeed} />;
  return <TrendPages {...props} query={query} edition={edition} placeholder="reply" hideFollow />;
};
