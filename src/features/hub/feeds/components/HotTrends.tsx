import { useFollowAuthor } from '../../following/useFollowAuthor';
import { useHubEvent } from '../../useHubEvent';
import { useHotTrendsQuery } from '../queries';
import { type FeedProps, TrendPages } from './TrendPages';

/** What everybody talks about. */
export const HotTrends = (props: FeedProps) => {
  const query = useHotTrendsQuery();
  const follow = useFollowAuthor();
  useHubEvent('reloadAllTrendList', () => void query.refetch());
  return <TrendPages {...props} query={query} placeholder="topic" onFollow={follow} />;
};
