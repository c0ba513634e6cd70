import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';

import { SegmentBtn, type SegmentItem } from '../controls/SegmentBtn';
import { LayoutConstants } from '../layout/constants';
import { GlobalPriceInput } from './GlobalPriceInput';

const types = ['usd', 'toman'] as const;

type Props<Key> = {
  /** The amount as plain text. */
  value?: string;
  onTextChange: (amount: string, keyText: Key) => void;
  /** Handed back with every change. */
  keyText: Key;
  segmentArray: SegmentItem[];
  /** The id of the chosen segment: 0 counts dollars, 1 Toman, whatever they are called, and all others units of an asset. */
  selectedIndex: number;
  /** Follows `selectedIndex`: a press that the caller does not take is not shown. */
  currentIndex: SharedValue<number>;
  /** Takes the place of the pressed segment, not its id. */
  setIsChanges: (index: number) => void;
  fontSizeInput?: number;
  /** Of the plain amount. */
  maxLength?: number;
  accessibilityLabel?: string;
};

/** An amount beside the choice of its unit. */
export const SegmentInput = <Key,>({
  value,
  onTextChange,
  keyText,
  segmentArray,
  selectedIndex,
  currentIndex,
  setIsChanges,
  fontSizeInput,
  maxLength,
  accessibilityLabel,
}: Props<Key>) => {
  const { color } = useTheme();
  const [presses, setPresses] = useState(0);
  // the unit may change without a press, as that of a draft does when it has been sent
  const slot = segmentArray.findIndex(({ id }) => id === selectedIndex);
  useEffect(() => currentIndex.set(slot), [currentIndex, slot, presses]);
  const choose = (index: number) => {
    setIsChanges(index);
    setPresses((count) => count + 1);
  };
  return (
    <View style={[styles.row, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={styles.amount}>
        <GlobalPriceInput
          accessibilityLabel={accessibilityLabel}
          value={value}
          onChangeText={(amount) => onTextChange(amount, keyText)}
          typeValue={types[selectedIndex] ?? 'coin'}
          fontSizeInput={fontSizeInput}
          maxLength={maxLength}
          heightInput={LayoutConstants.INPUT_HEIGHT - 2}
          textAlign="left"
          multiline={false}
        />
      </View>
      <SegmentBtn
        noMargin
        buttons={segmentArray}
        width={150}
        height={40}
        currentIndex={currentIndex}
        activeTintColor={color.COLOR_PRIMARY}
        onChange={choose}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: LayoutConstants.INPUT_HEIGHT,
    paddingLeft: 4,
    paddingRight: 7,
    borderWidth: 1,
    borderRadius: 8,
  },
  amount: { flex: 1, minWidth: 0 },
});
