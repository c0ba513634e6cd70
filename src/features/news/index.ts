export { BreakingItem } from './breaking/components/BreakingItem';
export { NewsList } from './breaking/components/NewsList';
export { useBreaknewsPreviewQuery } from './breaking/queries';
