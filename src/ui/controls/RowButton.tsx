import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableFact, type PressableFactProps } from './PressableFact';

type Props = PressableFactProps & {
  /** Buttons of the row's own, over its right end. */
  end?: ReactNode;
  /** From the row's right edge to them. */
  inset: number;
};

/** A row that is a button and holds others: a screen reader would not find them inside it, so they lie above. */
export const RowButton = ({ end, inset, ...row }: Props) => (
  <View>
    <PressableFact {...row} />
    <View style={[styles.end, { right: inset }]}>{end}</View>
  </View>
);

const styles = StyleSheet.create({
  // the row's line stays free
  end: { position: 'absolute', top: 0, bottom: 1, justifyContent: 'center', pointerEvents: 'box-none' },
});
