import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** The rest of a page: it ends above the keyboard, however much of the screen lies over it. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => {
  const frame = useRef<ViewInstance>(null);
  const [top, setTop] = useState(0);
  return (
    <View ref={frame} onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))} style={styles.rest}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.rest}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
};

const styles = StyleSheet.create({ rest: { flex: 1 } });
