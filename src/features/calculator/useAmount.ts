import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { convertNumber, validatePrice } from '@/core/numbers/digits';

import { AMOUNT_UNIT, type AmountUnit } from './investment';

const MOST_CHARACTERS = 15;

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
    change: (typed: string) => {
      const next = convertNumber(typed);
      if (validatePrice(next) && next.length <= MOST_CHARACTERS) setAmount(next);
    },
    /** An amount of one unit means nothing in another. */
    changeUnit: (next: AmountUnit) => {
      setUnit(next);
      setAmount('');
    },
  };
};
