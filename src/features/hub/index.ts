export { CoinTopics } from './topics/components/CoinTopics';
export { useFollow } from './following/useFollow';
export { IdeaList } from './ideas/components/IdeaList';
export { TrendItemSkeleton } from './rows/components/CardSkeletons';
export { HubAvatar } from './rows/components/HubAvatar';
export { TrendItem } from './rows/components/TrendItem';
export { useOpenAuthor } from './rows/useOpenRow';
export { type HubAuthor, type HubTopic, readHubTopic } from './rows/models';
