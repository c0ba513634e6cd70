import type { SharedValue } from 'react-native-reanimated';

import type { SegmentItem } from '@/ui/controls/SegmentBtn';

import type { BasePriceId } from '../models';

/** The currencies a chart can be drawn in. */
export type BaseChoice = {
  buttons: SegmentItem[];
  chosen: BasePriceId;
  /** Of the chosen button. */
  position: SharedValue<number>;
  choose: (position: number) => void;
};
