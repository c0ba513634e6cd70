import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { useHandedRecord } from '@/data/cache/useHandedRecord';
import { isRetryableRequestError } from '@/data/requests/errors';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { useFailureToast } from '@/ui/toast/useFailureToast';

import { SortListSheet } from '../components/SortListSheet';
import { UserWatchListHeader } from '../components/UserWatchListHeader';
import { WatchlistCollectionSheet } from '../components/WatchlistCollectionSheet';
import { WatchlistCopySheet } from '../components/WatchlistCopySheet';
import { WatchlistTable } from '../components/WatchlistTable';
import { WatchlistTopHeader } from '../components/WatchlistTopHeader';
import { getItemWatchlist } from '../models';
import { usePublicWatchlistQuery } from '../queries';
import { useLikeWatchlist } from '../useLikeWatchlist';

/** Somebody's public watchlist, and the way to their other ones. */
export const SingleUsersWatchList = () => {
  const { userWatchlist } = useRoute<RouteProp<Routes, 'SingleUsersWatchList'>>().params;
  const { value } = useTranlator();
  const requireSignIn = useRequireSignIn();
  const like = useLikeWatchlist();
  const [chosen, setChosen] = useState(userWatchlist);
  const [sheet, setSheet] = useState<'lists' | 'period' | 'copy'>();
  const [copyName, setCopyName] = useState<string>();
  const closeSheet = () => setSheet(undefined);
  const { data, isPlaceholderData, isFetching, error, errorUpdatedAt, refetch } = usePublicWatchlistQuery(chosen.id);
  const hasFailed = isRetryableRequestError(error);
  useFailureToast({ failedAt: hasFailed ? errorUpdatedAt : 0, message: value.server_error, type: 'fail' });
  const row = useHandedRecord('watchlist', chosen);
  const list = data?.data ?? getItemWatchlist(row);

  return (
    <Container>
      <UserWatchListHeader pendingWatchlist={isFetching && (!data || isPlaceholderData)} currentWatchlist={list} />
      <WatchlistTable
        watchlist={list}
        firstSort="rank"
        figures={
          <WatchlistTopHeader
            currentWatchlist={list}
            onPressName={() => list.owner && setSheet('lists')}
            onPressPeriod={() => setSheet('period')}
            publicActions={{
              like: () => like(list.watchlist_id, !list.user_liked),
              copy: () => requireSignIn() && setSheet('copy'),
            }}
          />
        }
        isFetching={isFetching}
        hasFailed={hasFailed}
        failure={error}
        refresh={refetch}
      />
      {sheet === 'lists' && list.owner && (
        <WatchlistCollectionSheet
          title={value.whatchListUser}
          owner={list.owner}
          currentWatchlist={list}
          onConfirm={(item) => {
            setChosen(item);
            setCopyName(undefined);
          }}
          onCancel={closeSheet}
        />
      )}
      {sheet === 'copy' && (
        <WatchlistCopySheet
          watchlistData={list}
          name={copyName ?? list.name}
          onChangeName={setCopyName}
          onCancel={closeSheet}
        />
      )}
      <SortListSheet isVisible={sheet === 'period'} onClose={closeSheet} />
    </Container>
  );
};
