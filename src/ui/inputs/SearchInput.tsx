import type { Ref } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { dropMarks } from '@/core/language/keepOrder';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { Icons } from '../icons/Icons';
import { inputStyle } from './inputStyle';
import { useWritingStyle } from './useWritingStyle';

type Props = {
  ref?: Ref<TextInputInstance>;
  value?: string;
  onChangeText: (text: string) => void;
  /** Called after the clear button has emptied the text; without it there is no such button. */
  OnClear?: () => void;
  /** A back button takes the place of the other ones. */
  backBtn?: boolean;
  backPress?: () => void;
  placeholderText?: string;
  autoFocus?: boolean;
};

/** The field of every search. */
export const SearchInput = ({
  ref,
  value = '',
  onChangeText,
  OnClear,
  backBtn,
  backPress,
  placeholderText,
  autoFocus,
}: Props) => {
  const { color, theme } = useTheme();
  const { language, value: texts } = useTranlator();
  const direction = useDirection();
  const isPersian = language === 'fa';
  const placeholder = placeholderText ?? texts.search;
  const writing = useWritingStyle({ value, placeholder });

  const clear = () => {
    onChangeText('');
    OnClear?.();
  };

  const renderButton = () => {
    if (backBtn) {
      return (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={texts.go_back}
          onPress={backPress}
          style={[styles.button, !isPersian && styles.turned]}
        >
          <Icons.Back width={24} height={24} stroke={color.COLOR_TEXT_400} strokeWidth={1.5} />
        </Pressable>
      );
    }
    if (OnClear && value) {
      return (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={texts.choose_clear_search}
          onPress={clear}
          style={styles.button}
        >
          <Icons.Close width={14} height={14} stroke={color.COLOR_CHART_DOWN} />
        </Pressable>
      );
    }
    return (
      <View pointerEvents="none" style={styles.button}>
        <Icons.Search width={24} height={24} stroke={color.COLOR_PRIMARY} scaleX={isPersian ? -1 : 1} />
      </View>
    );
  };

  return (
    <View style={styles.row}>
      <View style={[styles.box, direction.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
        <TextInput
          keyboardAppearance={theme}
          ref={ref}
          value={value}
          onChangeText={(text) => onChangeText(dropMarks(text))}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          placeholderTextColor={color.COLOR_TEXT_200}
          autoFocus={autoFocus}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          allowFontScaling={false}
          style={[styles.input, { color: color.COLOR_TEXT_500, ...direction.align }, writing]}
        />
        {renderButton()}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 60, justifyContent: 'center', paddingHorizontal: 20 },
  box: { height: 50, paddingHorizontal: 4, alignItems: 'center', borderRadius: 10 },
  input: { ...inputStyle, height: '100%', fontSize: 14 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
});
