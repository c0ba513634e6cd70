import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { toPlainDecimal } from '@/core/numbers/eNotation';
import type { Numeric } from '@/data/coins/numeric';
import { getToday, parseDateInput, writeDateInput } from '@/ui/inputs/parseDateInput';
import type { NamedAsset, Routes } from '@/ui/navigation/routes';

import type { AmountUnit } from './arithmetic';
import type { TransactionType } from './models';
import { checkTransaction } from './transaction';
import { getTradeDay, getTradeTime } from './transactionTime';
import { useNewestPortfolio } from './useNewestPortfolio';
import { usePriceFields } from './usePriceFields';

/** In the order of their buttons. */
export const amountUnits: readonly AmountUnit[] = ['usd', 'toman', 'coin'];

type Amount = {
  text: string;
  /** The units behind a text that nobody has typed: they may have more decimals than it shows, or be no dollars. */
  exactUnits?: Numeric;
};

const noAmount: Amount = { text: '' };

/** What the form holds, and how its fields depend on each other. */
export const useTransactionForm = ({ portfolio: handedOn, coinItem, editObject: edited }: Routes['AddTransaction']) => {
  const { language } = useTranlator();
  const portfolio = useNewestPortfolio(handedOn);
  const [type, setType] = useState<TransactionType>(edited?.type ?? 'buy');
  const [asset, setAsset] = useState<NamedAsset | undefined>(coinItem);
  const [storedDay] = useState(() => edited && getTradeDay(edited.time, language));
  // the last day that the fields have named: the prices stay while another one is being typed
  const [day, setDay] = useState(() => storedDay || writeDateInput(getToday(), language));
  const [namesDay, setNamesDay] = useState(true);
  const [unit, setUnit] = useState<AmountUnit>(edited ? 'coin' : 'toman');
  const [amount, setAmount] = useState<Amount>(() =>
    edited?.amount === undefined ? noAmount : { text: toPlainDecimal(edited.amount), exactUnits: edited.amount },
  );

  const hasStoredDay = edited !== undefined && day === storedDay;
  const prices = usePriceFields({
    assetId: asset?.id,
    day,
    stored: hasStoredDay ? { price: edited.unit_price_usd, rate: edited.usd_irt_rate } : undefined,
  });

  /** What was taken over from the holding was the former asset's, or no purchase. */
  const forgetExactUnits = () => setAmount(({ text }) => ({ text }));

  return {
    portfolio,
    type,
    asset,
    day,
    unit,
    amount: amount.text,
    ...prices,
    changeType: (next: TransactionType) => {
      setType(next);
      forgetExactUnits();
    },
    changeAsset: (next: NamedAsset) => {
      setAsset(next);
      forgetExactUnits();
    },
    /** Without a day when the fields name none. */
    changeDay: (typed = '') => {
      const date = parseDateInput(typed, language);
      if (date) setDay(writeDateInput(date, language));
      setNamesDay(date !== null);
    },
    changeUnit: (next: AmountUnit) => {
      setUnit(next);
      setAmount(noAmount);
    },
    changeAmount: (text: string) => setAmount({ text }),
    takeAll: (text: string) => {
      const holding = portfolio.assets.find(({ asset_id: id }) => id === asset?.id);
      setAmount({ text, exactUnits: holding?.amount });
    },
    /** What to send, or the first field at fault. */
    check: () => {
      const time = hasStoredDay ? edited.time : getTradeTime(day, language);
      return checkTransaction(
        {
          type,
          assetId: asset?.id,
          time: namesDay ? time : undefined,
          price: prices.price.number,
          rate: prices.rate.number,
          amount: amount.text,
          unit,
          isAtPresentPrices: prices.isAtPresentPrices,
          exactUnits: amount.exactUnits,
        },
        portfolio.assets,
        edited,
      );
    },
  };
};
