import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/core/theme/theme';

import { OverlayHost } from './Overlay';

type Props = { children?: ReactNode; backgroundColor?: ColorValue };

/** The outer view of nearly every screen: it keeps the content clear of the system's buttons and of the camera. */
export const Container = ({ children, backgroundColor }: Props) => {
  const { color } = useTheme();
  const { bottom, left, right } = useSafeAreaInsets();
  return (
    <View
      style={[
        sharedStyles.full,
        {
          backgroundColor: backgroundColor ?? color.COLOR_SURFACE_100,
          paddingBottom: bottom,
          paddingLeft: left,
          paddingRight: right,
        },
      ]}
    >
      <View style={styles.content}>
        <OverlayHost>{children}</OverlayHost>
      </View>
    </View>
  );
};

export const sharedStyles = StyleSheet.create({
  splash: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  full: { flex: 1, width: '100%', height: '100%' },
});

const styles = StyleSheet.create({ content: { flex: 1 } });
