import type { SharedValue } from 'react-native-reanimated';

import type { SegmentItem } from '@/ui/controls/SegmentBtn';

/** The currencies a chart can be drawn in. */
export type BaseChoice = {
  buttons: SegmentItem[];
  /** Of the chosen button. */
  position: SharedValue<number>;
  choose: (position: number) => void;
};
