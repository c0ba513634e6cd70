import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ColorValue, Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

import { useTheme } from '@/core/theme/theme';

type Props = {
  children?: ReactNode;
  /** Each time the keyboard comes up, the end of the form is shown. */
  onFocusScrollToEnd?: boolean;
  backgroundColor?: ColorValue;
};

/** The scrolling body of form screens: the focused field stays above the keyboard. */
export const FormContainer = ({ children, onFocusScrollToEnd = false, backgroundColor }: Props) => {
  const { color } = useTheme();
  const scroll = useRef<KeyboardAwareScrollViewRef>(null);
  const [hasKeyboard, setHasKeyboard] = useState(false);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setHasKeyboard(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHasKeyboard(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  useEffect(() => {
    if (hasKeyboard && onFocusScrollToEnd) scroll.current?.scrollToEnd();
  }, [hasKeyboard, onFocusScrollToEnd]);

  return (
    <View style={[styles.full, { backgroundColor: backgroundColor ?? color.COLOR_SURFACE_100 }]}>
      <KeyboardAwareScrollView
        ref={scroll}
        style={styles.full}
        contentContainerStyle={styles.content}
        bottomOffset={20}
        keyboardDismissMode="none"
        keyboardShouldPersistTaps="handled"
      >
        {children}
        {hasKeyboard && <View style={styles.spacer} />}
      </KeyboardAwareScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  full: { flex: 1, width: '100%' },
  content: { flexGrow: 1, paddingBottom: 40 },
  spacer: { height: 100 },
});
