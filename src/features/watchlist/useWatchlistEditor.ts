import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import type { Routes } from '@/ui/navigation/routes';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { useCreateWatchlistMutation, useDeleteWatchlistMutation, useEditWatchlistMutation } from './mutations';
import { useWatchlistsBefore } from './queries';

/** Long enough for the question to close and the list to be seen going. */
const LEAVING_MS = 1000;

/** What the page that makes and changes watchlists holds and does. */
export const useWatchlistEditor = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'WatchListCreateEdit'>>();
  const { editWatchlist: list, callbackWatchlist: report } = params;
  const handleError = useErrorHandler();
  const known = useWatchlistsBefore(!list);
  const create = useCreateWatchlistMutation();
  const edit = useEditWatchlistMutation();
  const remove = useDeleteWatchlistMutation();
  const [name, setName] = useState(list?.name ?? '');
  const [isDefault, setIsDefault] = useState(list ? list.is_default : false);
  const [isPublic, setIsPublic] = useState(list ? list.is_public : false);
  const [isDone, setIsDone] = useState(false);

  const leave = () => {
    // by then the user may have left
    if (navigation.isFocused()) navigation.goBack();
  };

  const save = async () => {
    if (isDone) return;
    Keyboard.dismiss();
    const body = { name, is_default: isDefault, is_public: isPublic };
    try {
      if (list) {
        await edit.mutateAsync({ watchlistId: list.watchlist_id, body });
        report?.('edit', list.watchlist_id);
      } else {
        const created = await create.mutateAsync({ ...body, known });
        report?.('create', created?.id);
      }
    } catch (failure) {
      handleError(failure);
      return;
    }
    setIsDone(true);
    leave();
  };

  const removeList = async () => {
    if (!list || isDone) return;
    try {
      await remove.mutateAsync(list.watchlist_id);
    } catch (failure) {
      handleError(failure);
      return;
    }
    setIsDone(true);
    report?.('delete');
    setTimeout(leave, LEAVING_MS);
  };

  return {
    isNew: !list,
    name,
    setName,
    isDefault: isDefault ?? false,
    flipDefault: () => setIsDefault(!isDefault),
    isPublic: isPublic ?? false,
    flipPublic: () => setIsPublic(!isPublic),
    save,
    isSaving: create.isPending || edit.isPending,
    remove: removeList,
    isRemoving: remove.isPending,
    isDone,
  };
};
