import { STALE } from '@/data/cache/freshness';
import { getPriceTime } from '@/data/coins/pricedAt';
import { applyCoinSocketUpdate } from '@/data/live/coinUpdates';
import { getPricesSince } from '@/data/live/livePrices';
import { useLiveRecord } from '@/data/live/useLiveRecord';
import { isTimeOut } from '@/data/requests/errors';
import { useRequestFailureToast } from '@/ui/toast/useRequestFailureToast';

import type { AlarmCoin } from './models';
import { useAlarmLiveCoinQuery } from './queries';

type Options = { opened?: AlarmCoin; alarmId?: number; isFocused: boolean };

/** The editor's asset: as it was opened, then as the server and the ticks since tell. */
export const useAlarmCoin = ({ opened, alarmId, isFocused }: Options) => {
  const query = useAlarmLiveCoinQuery({ assetId: opened?.id ?? 0, alarmId }, isFocused);
  const { data, dataUpdatedAt, error, refetch } = query;
  const coin = useLiveRecord({ fetched: data ?? opened, isFocused, apply: applyCoinSocketUpdate<AlarmCoin> });
  // an outage is told once, however many requests fail in it
  useRequestFailureToast({ error, errorUpdatedAt: dataUpdatedAt + 1 });

  return {
    coin,
    /** When the server last told the figures; 0 while they are those of the page before. */
    confirmedAt: dataUpdatedAt,
    /** Waits for an answer when the last one is old. Fails on a line on which all that is sent next would hang, too. */
    getConfirmed: async () => {
      if (Date.now() - dataUpdatedAt < STALE.MINUTES.ONE) return coin;
      const askedAt = getPriceTime();
      const { data, error: failure } = await refetch({ cancelRefetch: false });
      if (!failure || !coin) return data ?? coin;
      const news = getPricesSince({ id: coin.id, pricedAt: askedAt });
      // a price that has come meanwhile shows that the line is well
      if (isTimeOut(failure) && !news) throw failure;
      return news ? applyCoinSocketUpdate(coin, news) : coin;
    },
  };
};
