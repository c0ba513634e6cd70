import { useState } from 'react';

import type { CoinDetailModel } from '@/data/coins/coin';
import { useLivePrice } from '@/data/live/livePrices';
import { readNumber } from '@/data/requests/readers';

import { type ConverterCurrency, convertCoinAmount, convertFiatAmount, stringifyConverterAmount } from './amounts';

const COIN_DECIMALS = 12;
const MONEY_DECIMALS = 8;

/** Toman have no decimals, but less than one is not nothing. */
const writeMoney = (money: number, currency: ConverterCurrency) =>
  stringifyConverterAmount(money, currency === 'toman' && money >= 1 ? 0 : MONEY_DECIMALS);

/** The field that was edited last holds what was typed; the other one follows it and the price. */
export const useMoneyConverter = (coin: Pick<CoinDetailModel, 'id' | 'usd' | 'toman'>) => {
  const live = useLivePrice(coin.id);
  const [currency, setCurrency] = useState<ConverterCurrency>('toman');
  const [typed, setTyped] = useState({ field: 'coin', amount: '1' });

  const prices = {
    usd: live?.usd || (readNumber(coin.usd) ?? 0),
    toman: live?.toman || (readNumber(coin.toman) ?? 0),
  };
  const rate = prices[currency];

  const convert = () => {
    const { field, amount } = typed;
    if (!amount || rate <= 0) return '';
    return field === 'coin'
      ? writeMoney(convertCoinAmount({ amount, currency, ...prices }), currency)
      : stringifyConverterAmount(convertFiatAmount({ amount, rate }), COIN_DECIMALS);
  };
  const converted = convert();
  const coinAmount = typed.field === 'coin' ? typed.amount : converted;

  return {
    currency,
    hasRate: rate > 0,
    coinAmount,
    fiatAmount: typed.field === 'fiat' ? typed.amount : converted,
    changeCoinAmount: (amount: string) => setTyped({ field: 'coin', amount }),
    changeFiatAmount: (amount: string) => setTyped({ field: 'fiat', amount }),
    changeCurrency: (next: ConverterCurrency) => {
      setCurrency(next);
      setTyped({ field: 'coin', amount: coinAmount });
    },
  };
};
