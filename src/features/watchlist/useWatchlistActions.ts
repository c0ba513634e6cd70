import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import type { CoinModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import { getWatchlistCoinIds } from '@/data/coins/watchedCoins';
import type { RequestError } from '@/data/requests/errors';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import type { Navigation } from '@/ui/navigation/routes';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';
import { useNamedMessage } from '@/ui/toast/useNamedMessage';

import { describeWatchlist } from './describeWatchlist';
import type { WatchListModel } from './models';
import {
  useAddCoinsToDefaultWatchlistMutation,
  useAddCoinsToWatchlistMutation,
  useRemoveCoinsFromWatchlistMutation,
} from './mutations';
import { useDefaultWatchlist } from './queries';

/** What a coin must tell to be bookmarked; rows of any list do. */
type BookmarkCoin = { id: Numeric } & Partial<Omit<CoinModel, 'id'>>;

type BookmarkModal = {
  show: boolean;
  bookmarked: boolean;
  coin: BookmarkCoin;
  /** The list that it is about: another one may come on screen meanwhile. */
  watchlistId?: Numeric;
};

type WatchlistAction = 'alarm' | 'add_watchlist' | 'remove_watchlist';

type ActionResult = { success: boolean; authRequired?: true };

type Change = { assets: number[]; watchlist_id: Numeric };

const FAILED: ActionResult = { success: false };

/** How long a sheet takes to leave the screen. */
const SHEET_CLOSED_MS = 500;

const getAlarmCoin = (coin: BookmarkCoin) => ({
  id: Number(coin.id),
  slug: coin.slug,
  name: coin.name,
  symbol: coin.symbol,
  usd: coin.usd,
  toman: coin.toman,
  price_change_percent_1h: coin.price_change_percent_1h,
  price_change_percent_24h: coin.price_change_percent_24h,
  fa_name: coin.fa_name ?? '',
});

/**
 * Bookmarks coins and opens their alarms for signed-in users; others are led to the sign-in. Where one of the user's own
 * lists is on screen, its coins are changed, elsewhere those of the default one.
 */
export const useWatchlistActions = (listOnScreen?: WatchListModel) => {
  const navigation = useNavigation<Navigation>();
  const toast = useToast();
  const handleError = useErrorHandler();
  const nameMessage = useNamedMessage();
  const { value, language } = useTranlator();
  const defaultList = useDefaultWatchlist().data?.data;
  const watchlist = listOnScreen ?? defaultList;
  const { mutateAsync: sendAdd } = useAddCoinsToWatchlistMutation();
  const { mutateAsync: sendAddToDefault } = useAddCoinsToDefaultWatchlistMutation();
  const { mutateAsync: sendRemove } = useRemoveCoinsFromWatchlistMutation();
  const [pendingBookmark, setPendingBookmark] = useState(false);
  const [showBookmarkModal, setShowBookmarkModal] = useState<BookmarkModal | null>(null);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastOpened = useRef<BookmarkCoin>(undefined);

  const handleOpenModal = (coin: BookmarkCoin) => {
    // a sheet that is still closing would take this one along
    clearTimeout(closing.current);
    lastOpened.current = coin;
    const bookmarked = getWatchlistCoinIds(watchlist).has(Number(coin.id));
    setShowBookmarkModal({ show: true, bookmarked, coin, watchlistId: watchlist?.watchlist_id });
  };

  const closeBookmarkModal = () => {
    setShowBookmarkModal((modal) => modal && { ...modal, show: false });
    clearTimeout(closing.current);
    closing.current = setTimeout(() => setShowBookmarkModal(null), SHEET_CLOSED_MS);
  };

  const leadToSignIn = (): ActionResult => {
    if (showBookmarkModal) closeBookmarkModal();
    openLoginSoon();
    return { success: false, authRequired: true };
  };

  const run = async (request: Promise<unknown>, message: string, changed?: BookmarkCoin): Promise<ActionResult> => {
    const coin = lastOpened.current;
    setPendingBookmark(true);
    const failure = await request.then(
      () => undefined,
      (error: RequestError) => error,
    );
    setPendingBookmark(false);
    if (failure) {
      if (failure.status === 401 && navigation.isFocused()) return leadToSignIn();
      handleError(failure, { subject: describeWatchlist(listOnScreen?.name, language) });
      return FAILED;
    }
    // a sheet that was opened meanwhile asks about another coin
    if (lastOpened.current === coin) closeBookmarkModal();
    const name = getLocalizedLabel(changed, language);
    setTimeout(() => toast({ type: 'success', message: name ? nameMessage(name, message) : message }), SHEET_CLOSED_MS);
    return { success: true };
  };

  const addToWatchlist = ({ assets, watchlist_id: watchlistId }: Change, coin?: BookmarkCoin) =>
    run(sendAdd({ watchlistId, assets }), value.bookmark_added, coin);
  const addToDefaultWatchlist = ({ assets }: Pick<Change, 'assets'>, coin?: BookmarkCoin) =>
    run(sendAddToDefault({ assets }), value.bookmark_added, coin);
  const removeFromWatchlist = ({ assets, watchlist_id: watchlistId }: Change, coin?: BookmarkCoin) =>
    run(sendRemove({ watchlistId, assets }), value.bookmark_deleted, coin);

  /** Without a default list the first coin makes one. */
  const changeBookmark = async (coin: BookmarkCoin, isRemoval: boolean, id = watchlist?.watchlist_id) => {
    const assets = [Number(coin.id)];
    if (isRemoval) return id ? removeFromWatchlist({ assets, watchlist_id: id }, coin) : FAILED;
    return id ? addToWatchlist({ assets, watchlist_id: id }, coin) : addToDefaultWatchlist({ assets }, coin);
  };

  const whenSignedIn = async (action: () => ActionResult | Promise<ActionResult>) =>
    checkJwtIsExist() ? action() : leadToSignIn();

  const navigateToAlarm = (coinItem: ReturnType<typeof getAlarmCoin>) =>
    whenSignedIn(() => {
      navigation.navigate('AddAlarms', { type: 'add', goBack: true, coinItem });
      return { success: true };
    });

  const handleBookmarkModal = async () => {
    if (!showBookmarkModal) return FAILED;
    const { coin, bookmarked, watchlistId } = showBookmarkModal;
    return whenSignedIn(() => changeBookmark(coin, bookmarked, watchlistId));
  };

  const handleSwipeAction = async (coin: BookmarkCoin, action: WatchlistAction) => {
    if (action === 'alarm') return navigateToAlarm(getAlarmCoin(coin));
    return whenSignedIn(() => changeBookmark(coin, action === 'remove_watchlist'));
  };

  return {
    pendingBookmark,
    showBookmarkModal,
    handleOpenModal,
    handleBookmarkModal,
    handleSwipeAction,
    closeBookmarkModal,
    addToWatchlist,
    addToDefaultWatchlist,
    removeFromWatchlist,
    navigateToAlarm,
  };
};
