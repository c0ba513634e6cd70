import { createContext, type ReactNode, use, useMemo, useState } from 'react';

import { CoinDetailModel, type CoinDetailSource } from '@/data/coins/coin';

const noCoin = CoinDetailModel();

type CurrentCoin = {
  /** `id` 0: none. */
  coinObject: CoinDetailModel;
  setCurrentCoin: (record: CoinDetailSource) => void;
  resetCoin: () => void;
};

const CoinContext = createContext<CurrentCoin>({ coinObject: noCoin, setCurrentCoin: () => {}, resetCoin: () => {} });

/** The coin that the app works on, for pages that are opened from a coin without being given its record. */
export const CoinProvider = ({ children }: { children: ReactNode }) => {
  const [coinObject, setCoinObject] = useState(noCoin);
  // screens call both from their effects, so they never change
  const [operations] = useState(() => ({
    setCurrentCoin: (record: CoinDetailSource) => setCoinObject(CoinDetailModel(record)),
    resetCoin: () => setCoinObject(CoinDetailModel()),
  }));
  const value = useMemo(() => ({ coinObject, ...operations }), [coinObject, operations]);
  return <CoinContext value={value}>{children}</CoinContext>;
};

export const useCoinContext = () => use(CoinContext);
