import { useState } from 'react';

import type { CoinModel } from '@/data/coins/coin';

import { convertAmount } from './conversion';
import { updateConverterPreferences, useConverterPreferences } from './preferences';
import { useConverterCoins } from './useConverterCoins';

export type Side = 'first' | 'second';

/** The field that was edited last holds what was typed; the other one follows it and the prices. */
export const useConverter = () => {
  const { firstCoinId, secondCoinId, firstAmount, isFirstConverted } = useConverterPreferences();
  const { firstCoin, secondCoin, keepRecord, retry } = useConverterCoins();
  const [typedSecond, setTypedSecond] = useState<string>();

  const isSecondTyped = typedSecond !== undefined;
  const first = isSecondTyped ? convertAmount(typedSecond, secondCoin, firstCoin) : firstAmount;
  const second = isSecondTyped ? typedSecond : convertAmount(firstAmount, firstCoin, secondCoin);

  const changeFirst = (amount: string) => {
    updateConverterPreferences({ firstAmount: amount, isFirstConverted: undefined });
    setTypedSecond(undefined);
  };

  const changeSecond = (amount: string) => {
    const converted = convertAmount(amount, secondCoin, firstCoin);
    if (converted) updateConverterPreferences({ firstAmount: converted, isFirstConverted: true });
    setTypedSecond(amount);
  };

  /** The first amount stays, the second one is worked out for the new asset. */
  const changeCoin = (side: Side, coin: CoinModel) => {
    keepRecord(coin);
    const key = side === 'first' ? 'firstCoinId' : 'secondCoinId';
    updateConverterPreferences({ [key]: coin.id, firstAmount: first || firstAmount });
    if (first) setTypedSecond(undefined);
  };

  const swap = () => {
    updateConverterPreferences({
      firstCoinId: secondCoinId,
      secondCoinId: firstCoinId,
      // without a price there is no second amount to go on with
      firstAmount: second || first || '0',
      isFirstConverted: (!isSecondTyped && second !== '') || undefined,
    });
    setTypedSecond(undefined);
  };

  return {
    first: { coin: firstCoin, amount: first, isTyped: !isSecondTyped && !isFirstConverted },
    second: { coin: secondCoin, amount: second, isTyped: isSecondTyped },
    change: { first: changeFirst, second: changeSecond },
    changeCoin,
    swap,
    retry,
  };
};
