import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const LARGEST = 5;
const DOUBLE_TAP = 2.5;

type Props = { uri: string; onLoadEnd: () => void };

/** Two fingers or a double tap enlarge the picture; one finger moves it then. */
export const ZoomableImage = ({ uri, onLoadEnd }: Props) => {
  const { width, height } = useWindowDimensions();
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  /** Half of what the enlarged picture has beyond an edge: it never leaves the screen. */
  const limit = (offset: number, length: number) => {
    'worklet';
    const most = (length * (scale.get() - 1)) / 2;
    return Math.min(Math.max(offset, -most), most);
  };
  const reset = () => {
    'worklet';
    scale.set(withTiming(1));
    x.set(withTiming(0));
    y.set(withTiming(0));
  };

  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange }) => {
      'worklet';
      scale.set(Math.min(scale.get() * scaleChange, LARGEST));
      x.set(limit(x.get(), width));
      y.set(limit(y.get(), height));
    },
    onDeactivate: () => {
      'worklet';
      if (scale.get() <= 1) reset();
    },
  });
  const pan = usePanGesture({
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      if (scale.get() <= 1) return;
      x.set(limit(x.get() + changeX, width));
      y.set(limit(y.get() + changeY, height));
    },
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    onActivate: () => {
      'worklet';
      if (scale.get() > 1) reset();
      else scale.set(withTiming(DOUBLE_TAP));
    },
  });

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return (
    <GestureDetector gesture={useSimultaneousGestures(pinch, pan, doubleTap)}>
      <Animated.View style={[StyleSheet.absoluteFill, moved]}>
        <Image source={uri} contentFit="contain" onLoadEnd={onLoadEnd} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </GestureDetector>
  );
};
