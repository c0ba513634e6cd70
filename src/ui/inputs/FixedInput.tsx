import { type Ref, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

import { toLatinDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';

import { TextInput } from './TextInput';
import { useCaret } from './useCaret';

export type FixedInputProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'selection' | 'onSelectionChange'> & {
  ref?: Ref<TextInputInstance>;
  /** What the field shows: an edit that does not come back in it is not shown. Without it the field keeps its own. */
  value?: string;
  onChangeText?: (text: string) => void;
  /** For codes, dates and addresses: Persian and Arabic digits become Latin ones as they are typed. */
  latinDigits?: boolean;
};

/** The text field under all others. */
export const FixedInput = ({ value, onChangeText, latinDigits, ...props }: FixedInputProps) => {
  const { theme } = useTheme();
  const [ownText, setOwnText] = useState('');
  const [seenValue, setSeenValue] = useState(value);
  if (value !== seenValue) {
    setSeenValue(value);
    setOwnText('');
  }
  const text = value ?? ownText;
  const { caret, followEdit } = useCaret(text);
  return (
    <TextInput
      keyboardAppearance={theme}
      allowFontScaling={false}
      {...props}
      {...caret}
      value={text}
      onChangeText={(typed) => {
        const fixed = latinDigits ? toLatinDigits(typed) : typed;
        followEdit(typed);
        setOwnText(fixed);
        onChangeText?.(fixed);
      }}
    />
  );
};
