import { useEffect, useState } from 'react';
import { Modal, Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranlator } from '@/core/language/language';
import { useDarkPage } from '@/core/screen/navigationButtons';
import { useStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';

import { Icons } from '../icons/Icons';
import { useOpenLayer } from '../layout/openLayers';
import { Indicator } from '../loading/Indicator';
import { ZoomableImage } from './ZoomableImage';

type Props = {
  /** Opens the viewer; none closes it. */
  uri?: string;
  onClose: () => void;
};

/** A picture over the whole screen, to look at closely. */
export const ImageViewer = ({ uri, onClose }: Props) => {
  useOpenLayer({ open: uri !== undefined, onBack: onClose });
  return (
    <Modal
      visible={uri !== undefined}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      {uri !== undefined && <Picture uri={uri} onClose={onClose} />}
    </Modal>
  );
};

/** On iPhones the page below decides about the clock; on Android it is the viewer's own window. */
const useLightClock = () => {
  const { statusBar, setStatusBar } = useStatusBar();
  const [below] = useState(statusBar);
  useEffect(() => {
    const light = { ...below, barStyle: 'light-content' } as const;
    setStatusBar(light);
    // another page may have set its own meanwhile
    return () => setStatusBar((current) => (current === light ? below : current));
  }, [below, setStatusBar]);
};

const Picture = ({ uri, onClose }: Required<Props>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { top } = useSafeAreaInsets();
  const [loading, setLoading] = useState(true);
  useDarkPage();
  useLightClock();
  return (
    <GestureHandlerRootView style={[styles.fill, { backgroundColor: color.COLOR_SHADOW }]}>
      <StatusBar animated={false} barStyle="light-content" />
      <ZoomableImage uri={uri} onLoadEnd={() => setLoading(false)} />
      {loading && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.centred]}>
          <Indicator color={color.COLOR_TEXT_ON} />
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.close}
        onPress={onClose}
        style={({ pressed }) => [styles.close, { top: top + 8, opacity: pressed ? 0.6 : 1 }]}
      >
        <Icons.Close width={24} height={24} stroke={color.COLOR_TEXT_ON} />
      </Pressable>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  // readable on a white picture too
  close: {
    position: 'absolute',
    left: 12,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000080',
  },
});
