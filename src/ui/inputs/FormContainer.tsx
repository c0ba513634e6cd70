import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ColorValue, Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

import { useTheme } from '@/core/theme/theme';
import { Inert } from '@/platform/Inert';

type Props = {
  children?: ReactNode;
  /** What is being sent takes no change. */
  isSending?: boolean;
  /** Each time the keyboard comes up, the end of the form is shown. */
  onFocusScrollToEnd?: boolean;
  backgroundColor?: ColorValue;
};

/** The scrolling body of form screens: the focused field stays above the keyboard. */
export const FormContainer = ({ children, isSending = false, onFocusScrollToEnd = false, backgroundColor }: Props) => {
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

  useEffect(() => {
    if (isSending) Keyboard.dismiss();
  }, [isSending]);

  return (
    <View
      pointerEvents={isSending ? 'none' : 'auto'}
      style={[styles.full, { backgroundColor: backgroundColor ?? color.COLOR_SURFACE_100 }]}
    >
      <Inert when={isSending}>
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
      </Inert>
    </View>
  );
};

const styles = StyleSheet.create({
  full: { flex: 1, width: '100%' },
  content: { flexGrow: 1, paddingBottom: 40 },
  spacer: { height: 100 },
});
