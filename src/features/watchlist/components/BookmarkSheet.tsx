/*
 * Maps the modal state held by `useWatchlistActions` onto the sheet. It keeps no state itself:
 * confirming and cancelling go straight back to the actions, and `bookmarked` decides whether the
 * texts speak of removing or adding.
 */
import { useTranlator } from '@/core/language/language';
import { RemoteImage } from '@/ui/images/RemoteImage';

import type { useWatchlistActions } from '../useWatchlistActions';
import { WatchlistSheet } from './WatchlistSheet';

type Props = {
  actions: ReturnType<typeof useWatchlistActions>;
  /** Of the question before a removal. */
  deleteDescription?: string;
};

/** The bookmark sheet of a screen that uses `useWatchlistActions`. */
export const BookmarkSheet = ({ actions, deleteDescription }: Props) => {
  const { value } = useTranlator();
  const modal = actions.showBookmarkModal;
  if (!modal) return null;
  // `show` is separate from the existence of the modal: with `show` off, the sheet stays mounted
  // and keeps its texts.
  const { show, bookmarked, coin } = modal;
  return (
    <WatchlistSheet
      isVisible={show}
      title={coin.name ?? ''}
      description={bookmarked ? (deleteDescription ?? value.delete_bookmark) : value.bookmark}
      cancelTitle={value.no}
      confirmTitle={bookmarked ? value.delete : value.add}
      onCancel={actions.closeBookmarkModal}
      onConfirm={actions.handleBookmarkModal}
      renderIcon={coin.logo ? <RemoteImage source={coin.logo} style={{ width: '100%', height: '100%' }} /> : undefined}
      bookmarked={bookmarked}
      pending={actions.pendingBookmark}
    />
  );
};
