export { BreakingItem } from './breaking/components/BreakingItem';
export { NewsList } from './breaking/components/NewsList';
export { useBreaknewsPreviewQuery } from './breaking/queries';
export { IconNote } from './components/IconNote';
export { READING_SIDE, ReadingPage } from './components/ReadingPage';
export { ReadingTitle } from './components/ReadingTitle';
