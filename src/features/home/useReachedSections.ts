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
  const { height: screen } = useWindowDimensions();
  const [count, setCount] = useState(0);
  const page = useRef({ heights: [] as number[], offset: 0, reached: 0 });

  const look = () => {
    const { heights, offset, reached } = page.current;
    const end = offset + (1 + AHEAD) * screen;
    let top = 0;
    let now = 0;
    // a part that is not laid out yet has no height, and nothing below it a place
    while ((top += heights[now] ?? Infinity) < end) now++;
    if (now <= reached) return;
    page.current.reached = now;
    startTransition(() => setCount(now));
  };

  return {
    count,
    /**
     * The `onLayout` of the page's parts: 0 for all above the lower sections, which follow. Heights, not places:
     * browsers do not tell when something moves.
     */
    measure: (part: number) => (event: LayoutChangeEvent) => {
      page.current.heights[part] = event.nativeEvent.layout.height;
      look();
    },
    handleScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      page.current.offset = event.nativeEvent.contentOffset.y;
      look();
    },
  };
};
