import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
import { Overlay } from '@/ui/layout/Overlay';

import type { HeroImageData } from './Avatar';

const OPENING_MS = 300;
const CLOSING_MS = 200;

type Layer = { x: number; y: number; width: number; height: number };

type Props = {
  data: HeroImageData;
  /** Told which one has gone: the next may be open by then. */
  onClose: (data: HeroImageData) => void;
};

/** A picture that grows from its place over the screen, to look at closely, and shrinks back into it. */
export const HeroImageViewer = ({ data, onClose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isStill = useReducedMotion();
  const view = useRef<ViewInstance>(null);
  const [layer, setLayer] = useState<Layer>();
  // another press on the picture, which it no longer covers then, opens it again
  const [closed, setClosed] = useState<HeroImageData>();
  const isClosing = closed === data;
  const grown = useSharedValue(0);

  const hasLayer = layer !== undefined;
  const tellEnd = useEffectEvent(onClose);
  useEffect(() => {
    if (!hasLayer) return;
    const end = () => tellEnd(data);
    const duration = isClosing ? CLOSING_MS : OPENING_MS;
    grown.set(
      withTiming(isClosing ? 0 : 1, { duration: isStill ? 0 : duration }, (isFinished) => {
        'worklet';
        if (isFinished && isClosing) scheduleOnRN(end);
      }),
    );
  }, [grown, hasLayer, data, isClosing, isStill]);

  const close = () => setClosed(data);
  useOpenLayer({ open: !isClosing, onBack: close, onLock: () => onClose(data) });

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
    <Overlay>
      <View
        ref={view}
        collapsable={false}
        pointerEvents={isClosing ? 'none' : 'auto'}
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
    </Overlay>
  );
};

const styles = StyleSheet.create({ layer: { zIndex: 9999, elevation: 9999 }, frame: { position: 'absolute' } });
