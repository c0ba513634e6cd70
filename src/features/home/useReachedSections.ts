import { startTransition, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from 'react-native';

/** How far below the screen a section counts as near, in screens. */
const AHEAD = 0.5;

/** How many of a long page's lower sections have come near the screen so far. Those beyond need not load yet. */
export const useReachedSections = () => {
  const { height } = useWindowDimensions();
  const [count, setCount] = useState(0);
  const page = useRef({ tops: [] as number[], offset: 0, reached: 0 });

  const look = () => {
    const { tops, offset, reached } = page.current;
    const end = offset + (1 + AHEAD) * height;
    const now = tops.filter((top) => top < end).length;
    if (now <= reached) return;
    page.current.reached = now;
    startTransition(() => setCount(now));
  };

  return {
    count,
    /** The `onLayout` of the section at this position. */
    place: (index: number) => (event: LayoutChangeEvent) => {
      page.current.tops[index] = event.nativeEvent.layout.y;
      look();
    },
    handleScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      page.current.offset = event.nativeEvent.contentOffset.y;
      look();
    },
  };
};
