export { BookmarkSheet } from './components/BookmarkSheet';
export { WatchListHeader } from './components/WatchListHeader';
export { describeWatchlist } from './describeWatchlist';
export { useAddCoinsToWatchlistMutation, useCreateDefaultWatchlistMutation } from './mutations';
export { getDefaultWatchlistQueryOptions, useDefaultWatchlist } from './queries';
export { useWatchlistActions } from './useWatchlistActions';
