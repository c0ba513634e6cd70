import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getPortraitWindow } from '@/core/screen/portraitWindow';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** The box in which the app itself speaks up, above every screen. */
export const PromptBox = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  return (
    <View style={[styles.box, { width: getPortraitWindow().width * 0.85, backgroundColor: color.COLOR_SURFACE_100 }]}>
      {children}
    </View>
  );
};

export const PromptText = ({ children }: { children: string }) => {
  const { color } = useTheme();
  return <Text style={[styles.text, { color: color.COLOR_TEXT_400 }]}>{children}</Text>;
};

const styles = StyleSheet.create({
  box: { borderRadius: 20, padding: 16, gap: 16, alignItems: 'center' },
  text: { textAlign: 'center', lineHeight: 24 },
});
