import { useState } from 'react';

import { useTranlator } from '@/core/language/language';

import { AMOUNT_UNIT, type AmountUnit } from './investment';

/** In the order in which they are offered; the second one is selected at first. */
export const amountUnits = { fa: ['usd', 'toman', 'coin'], en: ['usd', 'coin'] } as const;

/** An amount that is typed, and its unit. */
export const useAmount = () => {
  const { language } = useTranlator();
  const [amount, setAmount] = useState('');
  const [unit, setUnit] = useState<AmountUnit>(AMOUNT_UNIT[amountUnits[language][1]]);
  return {
    amount,
    unit,
    change: setAmount,
    /** An amount of one unit means nothing in another. */
    changeUnit: (next: AmountUnit) => {
      setUnit(next);
      setAmount('');
    },
  };
};
