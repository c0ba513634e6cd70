/*
 * Draws its children above the page while `visible` is set. A tap on the backdrop and the back
 * button end in the same `close`, which merely asks the caller: the modal stays until `visible` is
 * cleared.
 */
import { type ReactNode, useEffect } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { useOpenLayer } from '@/ui/layout/openLayers';
import { Overlay } from '@/ui/layout/Overlay';

type Props = {
  visible: boolean;
  /** Asked to close, by a tap beside the content or the back button. */
  onClose?: () => void;
  /**
   * Wins over `onClose`, which is then not called from here.
   */
  disableClose?: boolean;
  /** The app's lock closes other modals. */
  staysWhenLocked?: boolean;
  children: ReactNode;
};

/** Content in the middle of a dimmed backdrop that covers the page. */
export const CenterModal = ({ visible, onClose, disableClose = false, staysWhenLocked, children }: Props) => {
  const { color } = useTheme();
  // Undefined when the modal may not close: a tap on the backdrop then does nothing, and no open
  // layer is reported below.
  const close = disableClose ? undefined : onClose;

  useOpenLayer({
    open: visible && close !== undefined,
    onBack: () => close?.(),
    onLock: staysWhenLocked ? () => {} : undefined,
  });
  // A field of the page may still hold the keyboard open when the modal appears.
  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);

  // Has to come after the hooks, which must run on every render. The children unmount here, so
  // their state starts afresh at the next opening.
  if (!visible) return null;
  return (
    <Overlay>
      <Animated.View entering={FadeIn.duration(200)} style={[StyleSheet.absoluteFill, styles.overlay]}>
        <Pressable
          accessible={false}
          importantForAccessibility="no"
          onPress={() => close?.()}
          style={[StyleSheet.absoluteFill, { backgroundColor: colorToHexWithOpacity(color.COLOR_SHADOW, 0.5) }]}
        />
        <Animated.View role="dialog" entering={ZoomIn.duration(250)} style={styles.content}>
          {children}
        </Animated.View>
      </Animated.View>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  overlay: { zIndex: 99999, elevation: 10, alignItems: 'center', justifyContent: 'center' },
  content: { zIndex: 100000 },
});
