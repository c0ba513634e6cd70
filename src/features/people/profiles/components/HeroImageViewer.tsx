import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { ZoomableImage } from '@/ui/images/ZoomableImage';
import { useOpenLayer } from '@/ui/layout/openLayers';

import type { HeroImageData } from './Avatar';

const OPENING_MS = 300;
const CLOSING_MS = 200;

type Layer = { x: number; y: number; width: number; height: number };

type Props = { data: HeroImageData; onClose: () => void };

/** A picture that grows from its place over the screen, to look at closely, and shrinks back into it. */
export const HeroImageViewer = ({ data, onClose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isStill = useReducedMotion();
  const view = useRef<ViewInstance>(null);
  const [layer, setLayer] = useState<Layer>();
  const isClosing = useRef(false);
  const grown = useSharedValue(0);

  const hasLayer = layer !== undefined;
  useEffect(() => {
    if (hasLayer) grown.set(withTiming(1, { duration: isStill ? 0 : OPENING_MS }));
  }, [grown, hasLayer, isStill]);

  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    grown.set(
      withTiming(0, { duration: isStill ? 0 : CLOSING_MS }, () => {
        'worklet';
        scheduleOnRN(onClose);
      }),
    );
  };
  useOpenLayer({ open: true, onBack: close, onLock: onClose });

  const { x, y, size } = data.origin;
  const frame = useAnimatedStyle(() => {
    if (!layer) return { opacity: 0 };
    const way = (from: number, to: number) => interpolate(grown.get(), [0, 1], [from, to]);
    return {
      opacity: 1,
      left: way(x - layer.x, 0),
      top: way(y - layer.y, (layer.height - layer.width) / 2),
      width: way(size, layer.width),
      height: way(size, layer.width),
      borderRadius: way(size / 2, 0),
      // an enlarged picture leaves its frame
      overflow: grown.get() < 1 ? 'hidden' : 'visible',
    };
  });
  const shade = useAnimatedStyle(() => ({ opacity: grown.get() }));

  return (
    <View
      ref={view}
      collapsable={false}
      onLayout={() =>
        view.current?.measureInWindow((left, top, width, height) => setLayer({ x: left, y: top, width, height }))
      }
      style={[StyleSheet.absoluteFill, styles.layer]}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: colorToHexWithOpacity(color.COLOR_SHADOW, 0.6) }, shade]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.close}
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View style={[styles.frame, frame]}>
        <ZoomableImage uri={data.uri} onPullAway={close} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({ layer: { zIndex: 9999, elevation: 9999 }, frame: { position: 'absolute' } });
