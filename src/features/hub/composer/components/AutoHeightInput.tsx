import { type Ref, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { outOf } from '@/core/language/outOf';
import { useTheme } from '@/core/theme/theme';
import { inputStyle } from '@/ui/inputs/inputStyle';
import { TextInput } from '@/ui/inputs/TextInput';
import { useWritingStyle } from '@/ui/inputs/useWritingStyle';
import { Text } from '@/ui/text/Text';

type Props<Type> = {
  ref?: Ref<TextInputInstance>;
  value: string;
  onTextChange: (text: string, type: Type) => void;
  /** Handed back with every change. */
  type?: Type;
  placeholder?: string;
  minHeight?: number;
  /** Shows how far the text is from this length; 0 hides the counter. */
  minCharacter?: number;
  accessibilityLabel?: string;
};

/** A bordered field that grows with its text. */
export const AutoHeightInput = <Type,>({
  ref,
  value,
  onTextChange,
  type,
  placeholder,
  minHeight = 100,
  minCharacter = 0,
  accessibilityLabel = placeholder,
}: Props<Type>) => {
  const { color, theme } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  const writing = useWritingStyle({ value, placeholder });
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <View style={[styles.box, { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 }]}>
      <TextInput
        keyboardAppearance={theme}
        ref={ref}
        multiline
        allowFontScaling={false}
        accessibilityLabel={accessibilityLabel}
        value={value}
        onChangeText={(text) => onTextChange(text, type as Type)}
        onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
        placeholder={placeholder}
        placeholderTextColor={color.PRIMARY_COLOR_ICON}
        style={[
          styles.input,
          {
            height: Math.max(minHeight, contentHeight),
            marginBottom: minCharacter ? 20 : 0,
            color: color.COLOR_TEXT_500,
            ...direction.align,
          },
          writing,
        ]}
      />
      {minCharacter ? (
        <Text
          accessibilityLabel={outOf(value.length, minCharacter, language)}
          size={12}
          farsiNum
          style={[styles.counter, { color: color.COLOR_TEXT_300 }]}
        >
          {`${minCharacter} / ${value.length}`}
        </Text>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 8 },
  input: {
    ...inputStyle,
    maxHeight: 300,
    margin: 0,
    paddingHorizontal: 12,
    paddingVertical: 8,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  counter: { position: 'absolute', left: 5, bottom: 5 },
});
