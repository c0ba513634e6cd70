import { useIsSignedIn } from '@/data/session/owner';

import { useHubEvent } from '../../useHubEvent';
import { useMyTrendsQuery } from '../queries';
import { TrendCover } from './TrendCover';
import { type FeedProps, TrendPages } from './TrendPages';

type Props = FeedProps & { onOpenHotFeed: () => void };

/** What those write whom the user follows. */
export const MyTrends = ({ onOpenHotFeed, ...props }: Props) => {
  const isSignedIn = useIsSignedIn();
  const query = useMyTrendsQuery();
  const reload = async () => {
    if (isSignedIn) await query.refetch();
  };
  useHubEvent('reloadMyTrendList', () => void reload());
  const followsNobody = query.isSuccess && !query.trends.length;
  if (!isSignedIn || followsNobody) return <TrendCover onRefresh={reload} onOpenHotFeed={onOpenHotFeed} />;
  return <TrendPages {...props} query={query} placeholder="reply" />;
};
