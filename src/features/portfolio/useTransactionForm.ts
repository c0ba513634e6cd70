import { useState } from 'react';

import { toPlainDecimal } from '@/core/numbers/eNotation';
import type { Numeric } from '@/data/coins/numeric';
import type { ChosenAsset, Routes } from '@/ui/navigation/routes';

import type { AmountUnit } from './arithmetic';
import type { TransactionType } from './models';
import { checkTransaction } from './transaction';
import { useNewestPortfolio } from './useNewestPortfolio';
import { usePriceFields } from './usePriceFields';
import { useTradeDay } from './useTradeDay';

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
  const portfolio = useNewestPortfolio(handedOn);
  const [type, setType] = useState<TransactionType>(edited?.type ?? 'buy');
  const [asset, setAsset] = useState<ChosenAsset | undefined>(coinItem);
  const { getTime, ...day } = useTradeDay(edited && (edited.time || edited.created_at));
  const [unit, setUnit] = useState<AmountUnit>(edited ? 'coin' : 'toman');
  const [amount, setAmount] = useState<Amount>(() =>
    edited?.amount === undefined ? noAmount : { text: toPlainDecimal(edited.amount), exactUnits: edited.amount },
  );

  const prices = usePriceFields({
    asset,
    day: day.day,
    stored: edited && { price: edited.unit_price_usd, rate: edited.usd_irt_rate },
  });

  /** What was taken over from the holding was the former asset's, or no purchase. */
  const forgetExactUnits = () => setAmount(({ text }) => ({ text }));

  return {
    portfolio,
    type,
    asset,
    unit,
    amount: amount.text,
    ...day,
    ...prices,
    changeType: (next: TransactionType) => {
      setType(next);
      forgetExactUnits();
    },
    changeAsset: (next: ChosenAsset) => {
      setAsset(next);
      forgetExactUnits();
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
    /** What people have entered: the same again when they press again, although the proposed prices have moved. */
    entry: JSON.stringify([type, unit, amount, day.day.toString(), prices.typed]),
    /** What to send, or the first field at fault. A trade whose answer got lost may have changed the holdings already. */
    check: (mayBeStored = false) =>
      checkTransaction(
        {
          type,
          assetId: asset?.id,
          time: getTime(),
          price: prices.price.number,
          rate: prices.rate.number,
          amount: amount.text,
          unit,
          isAtPresentPrices: prices.isAtPresentPrices,
          exactUnits: amount.exactUnits,
          areHoldingsBehind: mayBeStored || portfolio.isBehind,
        },
        portfolio.assets,
        edited,
      ),
  };
};
