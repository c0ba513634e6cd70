import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { changeEnToFaNumber } from '@/core/numbers/digits';
import { useTheme } from '@/core/theme/theme';
import { FormInput } from '@/ui/inputs/FormInput';
import { Text } from '@/ui/text/Text';

type Props = {
  ref?: Ref<TextInputInstance>;
  value: string;
  onChange: (code: string) => void;
  /** Where the code went. */
  address: string;
  isPhone: boolean;
  error?: string;
};

/** The field for a code of 5 digits, under a line that says where it was sent. */
export const CodeField = ({ ref, value, onChange, address, isPhone, error }: Props) => {
  const { color } = useTheme();
  const { value: texts, language } = useTranlator();
  const isPersian = language === 'fa';
  const kind = isPhone ? texts.mobile.trim() : texts.email;
  const shownAddress = isPersian && isPhone ? changeEnToFaNumber(address) : address;
  const word = (text: string) => (
    <Text size={15} style={{ color: color.COLOR_TEXT_300 }}>
      {text}
    </Text>
  );

  return (
    <View>
      <View style={[styles.title, { flexDirection: isPersian ? 'row-reverse' : 'row' }]}>
        {word(isPersian ? `${texts.confirmCode} ${kind}` : texts.confirmCode)}
        <Text size={15} weight="500" style={{ color: color.COLOR_PRIMARY }}>
          {shownAddress}
        </Text>
        {isPersian && word(texts.sened)}
      </View>
      <FormInput
        ref={ref}
        type="comment"
        backgroundColor={color.COLOR_SURFACE_200}
        accessibilityLabel={texts.confirmCode}
        initialValue={value}
        onChangeText={onChange}
        error={error}
        maxLength={5}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        textAlign="center"
        fontSizeInput={16}
        style={styles.code}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  title: { flexWrap: 'wrap', gap: 5, justifyContent: 'center', paddingHorizontal: 10, paddingVertical: 12 },
  code: { letterSpacing: 8 },
});
