import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';

import { Icons } from '../icons/Icons';

/** Lies over a control whose choice is settled, and takes its touches. */
export const SegmentLock = () => {
  const { color } = useTheme();
  const faded = colorToHexWithOpacity(color.COLOR_TEXT_400, 0.5);
  return (
    <View style={styles.cover} onStartShouldSetResponder={() => true}>
      <View style={[styles.cover, { backgroundColor: color.COLOR_SURFACE_200, opacity: 0.6 }]} />
      <View style={[styles.circle, { borderColor: faded, backgroundColor: color.COLOR_SURFACE_200 }]}>
        <Icons.Password width={15} height={15} fill={faded} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 30, height: 30, borderWidth: 1, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
});
