import { type Ref, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

import { fixNumbers } from '@/core/numbers/digits';
import { useTheme } from '@/core/theme/theme';

import { TextInput } from './TextInput';
import { useCaret } from './useCaret';

export type FixedInputProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'selection' | 'onSelectionChange'> & {
  ref?: Ref<TextInputInstance>;
  /** What the field shows: an edit that does not come back in it is not shown. Without it the field keeps its own. */
  value?: string;
  onChangeText?: (text: string) => void;
  /** Of a figure: characters that the caller adds to the text and takes out again. */
  grouping?: string;
  /** For figures, codes and addresses: Persian and Arabic digits become Latin ones as they are typed. */
  latinDigits?: boolean;
};

/** The text field under all others. */
export const FixedInput = ({ value, onChangeText, grouping, latinDigits, ...props }: FixedInputProps) => {
  const { theme } = useTheme();
  const [ownText, setOwnText] = useState('');
  const [seenValue, setSeenValue] = useState(value);
  if (value !== seenValue) {
    setSeenValue(value);
    setOwnText('');
  }
  const text = value ?? ownText;
  const { followEdit, ...caret } = useCaret(text, grouping);
  return (
    <TextInput
      keyboardAppearance={theme}
      allowFontScaling={false}
      {...props}
      {...caret}
      value={text}
      onChangeText={(typed) => {
        const fixed = latinDigits ? fixNumbers(typed) : typed;
        followEdit(typed);
        setOwnText(fixed);
        onChangeText?.(fixed);
      }}
    />
  );
};
