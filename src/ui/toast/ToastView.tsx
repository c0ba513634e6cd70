import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { getToastDuration, toToastText } from '@/core/utils/text';
import { announce } from '@/platform/announce';

import { LayoutConstants } from '../layout/constants';
import { Text } from '../text/Text';
import { beginReading, endReading } from './reading';
import { ToastButton } from './ToastButton';
import { ToastIcon, type ToastType } from './ToastIcon';

export type ToastOptions = {
  /** A text, or whatever a server sent as one: lists and records become lines. */
  message: unknown;
  type?: ToastType;
  /** An action in place of the close button. */
  buttonText?: string;
  buttonPress?: () => void;
};

export type Toast = (options: ToastOptions) => void;
export type ToastHandle = { toast: Toast };

const SLIDE_TIME = 100;
const MIN_HEIGHT = 50;
/** A hidden bar's shadow stays out of sight too. */
const CLEARANCE = 45;

export const ToastView = ({ ref }: { ref: Ref<ToastHandle> }) => {
  const { color } = useTheme();
  const direction = useDirection();
  const { top } = useSafeAreaInsets();
  const reducedMotion = useReducedMotion();
  const [options, setOptions] = useState<ToastOptions>();
  const height = useRef(MIN_HEIGHT);
  const [offset] = useState(() => new Animated.Value(-MIN_HEIGHT - top - CLEARANCE));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const slide = (toValue: number, then?: () => void) =>
    Animated.timing(offset, { toValue, duration: reducedMotion ? 0 : SLIDE_TIME, useNativeDriver: false }).start(
      // a slide cut short by a newer toast starts nothing further
      ({ finished }) => finished && then?.(),
    );
  const hide = (then?: () => void) => {
    clearTimeout(timer.current);
    slide(-height.current - top - CLEARANCE, then);
  };
  // a screen reader would still find the button of a bar that is out of sight
  const close = () =>
    hide(() => {
      setOptions(undefined);
      endReading();
    });
  const toast: Toast = (next) => {
    setOptions(next);
    const message = toToastText(next.message);
    beginReading(message);
    announce(message);
    const duration = getToastDuration(message);
    hide(() =>
      slide(top, () => {
        timer.current = setTimeout(close, duration);
      }),
    );
  };
  useImperativeHandle(ref, () => ({ toast }));
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      endReading();
    },
    [],
  );

  return (
    <Animated.View
      testID="toast"
      pointerEvents="box-none"
      // where there is no status bar it would stick to the edge
      style={[styles.place, !top && styles.apart, { transform: [{ translateY: offset }] }]}
    >
      <View
        aria-live="polite"
        onLayout={(event) => {
          height.current = event.nativeEvent.layout.height;
        }}
        style={[
          styles.bar,
          {
            ...direction.row,
            backgroundColor: color.COLOR_SURFACE_100,
            borderColor: color.COLOR_BORDER_200,
            shadowColor: color.COLOR_MODAL_100,
          },
        ]}
      >
        {options && (
          <>
            <ToastIcon type={options.type} />
            <View style={styles.message}>
              <Text numberOfLines={3} style={{ color: color.COLOR_TEXT_400, ...direction.text }}>
                {toToastText(options.message)}
              </Text>
            </View>
            <ToastButton text={options.buttonText} onPress={options.buttonText ? options.buttonPress : close} />
          </>
        )}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', zIndex: 1 },
  apart: { top: 8 },
  bar: {
    // only its button takes presses: it lies over the header, whose way back must work meanwhile
    pointerEvents: 'box-none',
    alignItems: 'center',
    width: LayoutConstants.WIDTH - 30,
    minHeight: MIN_HEIGHT,
    padding: 6,
    borderWidth: 1,
    borderRadius: 10,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.12,
    shadowRadius: 25,
    elevation: 6,
  },
  message: { flex: 1, justifyContent: 'center', paddingHorizontal: 8, paddingVertical: 6, pointerEvents: 'none' },
});
