import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { CoinDetailModel, CoinModel } from '@/data/coins/coin';
import { useMarketCoinsQuery } from '@/features/coins';

import { updateConverterPreferences, useConverterPreferences } from './preferences';
import { useCalculatorDefaultCoinsQuery, useNewestCoinQuery } from './queries';
import { type CalculatorCoin, useLiveCoin } from './useLiveCoin';

const findByName = (coins: CoinModel[], name: string) => coins.find((coin) => coin.name === name);

/** The converter's two assets: the remembered ones, at the first start Bitcoin and Ethereum. */
export const useConverterCoins = () => {
  const isFocused = useIsFocused();
  const { firstCoinId, secondCoinId } = useConverterPreferences();
  const [picked, setPicked] = useState<CoinModel[]>([]);
  const { coins } = useMarketCoinsQuery();
  const defaultsQuery = useCalculatorDefaultCoinsQuery();
  const firstQuery = useNewestCoinQuery(firstCoinId, isFocused);
  const secondQuery = useNewestCoinQuery(secondCoinId, isFocused);
  const defaults = defaultsQuery.data;

  const bitcoin = findByName(coins, 'Bitcoin') ?? defaults?.firstCoin;
  const ethereum = findByName(coins, 'Ethereum') ?? defaults?.secondCoin;
  const [bitcoinId, ethereumId] = [bitcoin?.id ?? null, ethereum?.id ?? null];
  useEffect(() => {
    // an asset that was picked in the meantime stays
    updateConverterPreferences((current) => ({
      ...current,
      firstCoinId: current.firstCoinId ?? bitcoinId,
      secondCoinId: current.secondCoinId ?? ethereumId,
    }));
  }, [bitcoinId, ethereumId]);

  /** A record without an id holds no coin. */
  const choose = (id: number | null, fetched?: CoinDetailModel): CalculatorCoin | undefined =>
    fetched?.id ? fetched : ([...picked, ...coins, bitcoin, ethereum].find((coin) => coin?.id === id) ?? undefined);

  const firstCoin = useLiveCoin(choose(firstCoinId, firstQuery.data));
  const secondCoin = useLiveCoin(choose(secondCoinId, secondQuery.data));

  const failed = [defaultsQuery, firstQuery, secondQuery].filter((query) => query.isError);
  const isMissing = !firstCoin || !secondCoin;

  return {
    /** Only when an asset did not come. */
    retry: isMissing && failed.length ? () => failed.forEach((query) => void query.refetch()) : undefined,
    firstCoin,
    // one asset has one price
    secondCoin: secondCoinId === firstCoinId ? firstCoin : secondCoin,
    /** Keeps what the picker knows of an asset until the asset's own record arrives. */
    keepRecord: (coin: CoinModel) => setPicked((known) => [coin, ...known]),
  };
};
