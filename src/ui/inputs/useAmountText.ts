import { useState } from 'react';

import { normalizeDecimalInput } from '@/core/numbers/decimalInput';

type Value = string | number | undefined;

const isNumeric = (text: string) => /^-?(\d+\.?\d*|\.\d+)$/.test(text.trim());

/**
 * The plain amount that a field holds. The caller decides about every edit: what does not come back in `value` is not
 * kept. A value that is no number changes nothing, unless it was typed.
 */
export const useAmountText = (value: Value) => {
  const read = (next: Value, text: string, edit?: string) => {
    const given = String(next || '');
    return !given || given === edit || isNumeric(given) ? given : text;
  };
  const [amount, setAmount] = useState(() => ({ value, text: read(value, ''), edit: '' }));
  const current = amount.value === value ? amount : { ...amount, value, text: read(value, amount.text, amount.edit) };
  if (current !== amount) setAmount(current);

  /** The amount in an edited text, grouping and Persian digits taken out. */
  const edit = (typed: string, shown: string) => {
    const next = normalizeDecimalInput(typed, shown);
    setAmount({ value, text: value === undefined ? next : current.text, edit: next });
    return next;
  };
  return { text: current.text, edit };
};

/** "12." and "1.5.2" are shown as they were typed: grouping them would change them. */
export const isFormattable = (text: string) => isNumeric(text) && !text.endsWith('.');
