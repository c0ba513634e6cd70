import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { FormInput } from '@/ui/inputs/FormInput';

import { readCode } from './readCode';

type Props = {
  ref?: Ref<TextInputInstance>;
  title?: string;
  value: string;
  onChange: (code: string) => void;
  /** The keyboard's own way on. */
  onSubmit: () => unknown;
  error?: string;
};

/** The field for a code that was sent; phones offer to fill it in from the message. */
export const CodeField = ({ onChange, onSubmit, value, ...props }: Props) => {
  const { color } = useTheme();
  const { value: texts } = useTranlator();
  return (
    <FormInput
      accessibilityLabel={texts.active_code}
      {...props}
      type="comment"
      latinDigits
      backgroundColor={color.COLOR_SURFACE_200}
      initialValue={value}
      onChangeText={(text) => onChange(readCode(text, value))}
      onSubmitEditing={onSubmit}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      textAlign="center"
      fontSizeInput={16}
      style={{ letterSpacing: 8 }}
    />
  );
};
