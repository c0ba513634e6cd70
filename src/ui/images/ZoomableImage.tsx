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
import { scheduleOnRN } from 'react-native-worklets';

const LARGEST = 5;
const DOUBLE_TAP = 2.5;
const PULL_AWAY = 120;

type Props = {
  uri: string;
  onLoadEnd?: () => void;
  /** A long pull up or down takes leave of a picture that is not enlarged; without it such a picture stays in place. */
  onPullAway?: () => void;
};

/** Two fingers or a double tap enlarge the picture; one finger moves it then. */
export const ZoomableImage = ({ uri, onLoadEnd, onPullAway }: Props) => {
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
      if (scale.get() > 1) {
        x.set(limit(x.get() + changeX, width));
        y.set(limit(y.get() + changeY, height));
      } else if (onPullAway) {
        x.set(x.get() + changeX);
        y.set(y.get() + changeY);
      }
    },
    onDeactivate: () => {
      'worklet';
      if (scale.get() > 1) return;
      if (onPullAway && Math.abs(y.get()) > PULL_AWAY) scheduleOnRN(onPullAway);
      reset();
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
