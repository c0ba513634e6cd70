import { createContext, type ReactNode, use, useState } from 'react';

import { CoinDetailModel } from '@/data/coins/coin';

type CurrentCoin = {
  /** `id` 0: none. */
  coinObject: CoinDetailModel;
  setCurrentCoin: (record: Partial<CoinDetailModel>) => void;
  /** With an id: only while that coin is the current one. */
  resetCoin: (id?: number) => void;
};

const CoinContext = createContext<CurrentCoin>({
  coinObject: CoinDetailModel(),
  setCurrentCoin: () => {},
  resetCoin: () => {},
});

/** The coin that the app works on, for pages that are opened from a coin without being given its record. */
export const CoinProvider = ({ children }: { children: ReactNode }) => {
  const [coinObject, setCoinObject] = useState(() => CoinDetailModel());
  // screens call both from their effects, so they never change
  const [operations] = useState(() => ({
    setCurrentCoin: (record: Partial<CoinDetailModel>) => setCoinObject(CoinDetailModel(record)),
    resetCoin: (id?: number) =>
      setCoinObject((current) => (id === undefined || id === current.id ? CoinDetailModel() : current)),
  }));
  return <CoinContext value={{ coinObject, ...operations }}>{children}</CoinContext>;
};

export const useCoinContext = () => use(CoinContext);
