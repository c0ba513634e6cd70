/*
 * Stacks a header, a scrolling body and buttons in one box for the reset and update prompts. The
 * window limits the height of the box, and the body is the part that gives way when the content is
 * too tall.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPortraitWindow } from '@/core/screen/portraitWindow';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

const MARGIN = 16;

type Props = {
  header?: ReactNode;
  /** What does not fit scrolls. */
  children: ReactNode;
  buttons: ReactNode;
};

/** The box in which the app itself speaks up, above every screen: its header and its buttons stay in sight. */
export const PromptBox = ({ header, children, buttons }: Props) => {
  const { color } = useTheme();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // Leaves the safe areas and a margin at both ends free: a window of 800 with insets of 40 and 20
  // gives 800 - 60 - 32 = 708.
  const maxHeight = height - top - bottom - 2 * MARGIN;
  return (
    <View
      style={[
        styles.box,
        { width: getPortraitWindow().width * 0.85, maxHeight, backgroundColor: color.COLOR_SURFACE_100 },
      ]}
    >
      {header}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {buttons}
    </View>
  );
};

export const PromptText = ({ children }: { children: string }) => {
  const { color } = useTheme();
  return <Text style={[styles.text, { color: color.COLOR_TEXT_400 }]}>{children}</Text>;
};

/**
 * Without growth a short body keeps its own height and the box stays small. flexShrink 1 lets a
 * long body become lower than its content, and so scroll, instead of pushing the buttons out.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 20, padding: 16, gap: 16, alignItems: 'center' },
  scroll: { alignSelf: 'stretch', flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: 16 },
  text: { textAlign: 'center', lineHeight: 24 },
});
