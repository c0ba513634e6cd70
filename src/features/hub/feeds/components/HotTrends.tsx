import { useHotTrendsQuery } from '../queries';
import { type FeedProps, TrendPages } from './TrendPages';

/** What everybody talks about. */
export const HotTrends = (props: FeedProps) => (
  <TrendPages {...props} query={useHotTrendsQuery()} placeholder="topic" />
);
