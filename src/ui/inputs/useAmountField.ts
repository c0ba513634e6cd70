import { useRef, useState } from 'react';

import { keepOrder } from '@/core/language/keepOrder';
import { useTranlator } from '@/core/language/language';
import {
  type AmountRules,
  editAmount,
  type FormerAmount,
  getPlainAmount,
  showAmount,
  type TypedAmount,
} from '@/core/numbers/editAmount';
import { toPlainDecimal } from '@/core/numbers/eNotation';
import { readAmount, tidyAmount } from '@/core/numbers/readAmount';
import { hasCommaKeypad } from '@/platform/decimalSign';

import { useToast } from '../toast/toast';
import { GROUPING } from './caret';
import { useCaret } from './useCaret';

type Value = string | number | undefined;

type Options = Omit<AmountRules, 'isCommaPoint'> & {
  /** The plain amount, or a text that shows it. An edit that does not come back in it is not kept. */
  value: Value;
  onChange?: (amount: string) => void;
  /** Groups the amount in the digits of a language. */
  language?: 'en' | 'fa';
  /** Writes an amount that nobody has typed. */
  format?: (amount: string) => string;
};

const LONGEST_QUOTE = 40;
const toPlain = (typed: TypedAmount) => getPlainAmount(typed, hasCommaKeypad);
const readValue = (value: Value) => (value ? readAmount(toPlainDecimal(value)) : '');

/**
 * What every field for an amount gives to its text input. It keeps the user's own signs as long as they may mean two
 * things, hands on the plain decimal ("1234.5"), and says so when a text is no amount.
 */
export const useAmountField = ({ value, onChange, language, format, ...rules }: Options) => {
  const { value: texts } = useTranlator();
  const toast = useToast();
  const [amount, setAmount] = useState(() => ({ value, typed: readValue(value) ?? '', edited: '' }));
  const last = useRef<FormerAmount>(undefined);

  let { typed } = amount;
  if (amount.value !== value) {
    const plain = readValue(value);
    // what is no number changes nothing
    if (plain !== undefined) typed = plain === toPlain(amount.edited) ? amount.edited : plain;
    setAmount({ ...amount, value, typed });
  }
  const shown = format?.(typed) ?? showAmount(typed, language, hasCommaKeypad);
  const { caret, followEdit, isReplaced } = useCaret(shown, GROUPING);

  const refuse = (text: string, isTooLong?: boolean) => {
    const quote = text.length > LONGEST_QUOTE ? `${text.slice(0, LONGEST_QUOTE)}…` : text;
    const reasons = { usd: texts.amount_refused_usd, toman: texts.amount_refused_toman, percent: undefined };
    const reason = (rules.unit && reasons[rules.unit]) || texts.amount_refused;
    const message = isTooLong ? texts.amount_too_long : reason;
    toast({ type: 'warning', message: message.replace('{text}', () => keepOrder(quote.trim())) });
  };

  const onChangeText = (text: string) => {
    const shownText = tidyAmount(shown);
    const formers = [{ text: shownText, plain: shownText.replaceAll(',', ''), typed }];
    if (last.current) formers.push(last.current);
    const empty = { text: '', plain: '', typed: '' };
    const edit = editAmount(text, isReplaced() ? [empty] : formers, { ...rules, isCommaPoint: hasCommaKeypad });
    followEdit(text, edit.typed === undefined);
    if (edit.typed === undefined) {
      if (!edit.isKey) refuse(text, edit.isTooLong);
      return;
    }
    const plain = toPlain(edit.typed);
    last.current = { text: tidyAmount(text, rules.unit), plain, typed: edit.typed };
    const isKept = value === undefined || plain === toPlain(typed);
    setAmount({ value, typed: isKept ? edit.typed : typed, edited: edit.typed });
    onChange?.(plain);
  };
  return { ...caret, value: shown, onChangeText, keyboardType: 'decimal-pad' } as const;
};
