import { createContext, type ReactNode, use, useState } from 'react';

import { ExchangeDetailModel } from './models';

const noExchange = ExchangeDetailModel();

type CurrentExchange = {
  /** `id` 0: none. */
  exchangeObject: ExchangeDetailModel;
  setCurrentExchange: (record: Partial<ExchangeDetailModel>) => void;
  resetExchange: () => void;
};

const ExchangeContext = createContext<CurrentExchange>({
  exchangeObject: noExchange,
  setCurrentExchange: () => {},
  resetExchange: () => {},
});

/** The exchange in view: what a detail page shows until its own record has arrived. */
export const ExchangeProvider = ({ children }: { children: ReactNode }) => {
  const [exchangeObject, setExchangeObject] = useState(noExchange);
  // the detail page calls both from its effects, so they never change
  const [operations] = useState(() => ({
    setCurrentExchange: (record: Partial<ExchangeDetailModel>) => setExchangeObject(ExchangeDetailModel(record)),
    resetExchange: () => setExchangeObject(ExchangeDetailModel()),
  }));
  return <ExchangeContext value={{ exchangeObject, ...operations }}>{children}</ExchangeContext>;
};

export const useExchangeContext = () => use(ExchangeContext);
