import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { Routes } from '@/ui/navigation/routes';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';
import { useTellDone } from '@/ui/toast/useTellDone';

import { describeWatchlist } from './describeWatchlist';
import { useCreateWatchlistMutation, useDeleteWatchlistMutation, useEditWatchlistMutation } from './mutations';
import { useWatchlistsBefore } from './queries';

/** Long enough for the question to close and the list to be seen going. */
const LEAVING_MS = 1000;

/** What the page that makes and changes watchlists holds and does. */
export const useWatchlistEditor = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'WatchListCreateEdit'>>();
  const { editWatchlist: list, callbackWatchlist: report } = params;
  const { language } = useTranlator();
  const handleError = useErrorHandler();
  const tellDone = useTellDone();
  const known = useWatchlistsBefore(!list);
  const create = useCreateWatchlistMutation();
  const edit = useEditWatchlistMutation();
  const remove = useDeleteWatchlistMutation();
  const [name, setName] = useState(list?.name ?? '');
  const [isDefault, setIsDefault] = useState(list ? list.is_default : false);
  const [isPublic, setIsPublic] = useState(list ? list.is_public : false);
  const [done, setDone] = useState<'saved' | 'deleted'>();
  const isDone = done !== undefined;

  useLeaveWhenDone(isDone, navigation.goBack, done === 'deleted' ? LEAVING_MS : 0);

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
      handleError(failure, { subject: describeWatchlist(name, language) });
      return;
    }
    setDone('saved');
    tellDone(describeWatchlist(name, language), 'saved');
  };

  const removeList = async () => {
    if (!list || isDone) return;
    try {
      await remove.mutateAsync(list.watchlist_id);
    } catch (failure) {
      handleError(failure, { subject: describeWatchlist(list.name, language), task: 'deleted' });
      return;
    }
    setDone('deleted');
    tellDone(describeWatchlist(list.name, language), 'deleted');
    report?.('delete');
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
