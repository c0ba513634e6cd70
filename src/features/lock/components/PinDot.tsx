import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { announce } from '@/platform/announce';

import { PIN_LENGTH } from '../usePinEntry';

/** Shows how much of the PIN has been typed. */
export const PinDot = ({ code }: { code: string }) => {
  const { color } = useTheme();
  const progress = `${code.length} / ${PIN_LENGTH}`;
  useEffect(() => announce(progress), [progress]);
  return (
    <View accessible accessibilityLabel={progress} aria-live="polite" style={styles.row}>
      {Array.from({ length: PIN_LENGTH }, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            { borderColor: color.PRIMARY_BORDER_COLOR, backgroundColor: color.SECOND_BACKGROUND_COLOR },
          ]}
        >
          {code.length > index && <View style={[styles.fill, { backgroundColor: color.COLOR_PRIMARY }]} />}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: 120, height: 50, alignItems: 'center', justifyContent: 'space-between' },
  dot: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, padding: 3 },
  fill: { flex: 1, borderRadius: 10 },
});
