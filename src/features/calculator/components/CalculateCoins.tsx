/*
 * Lays out the converter: two amounts with a button that swaps them, and below them what the first
 * amount is worth. The amounts, assets and handlers come from the converter prop, and the only
 * state kept here is the flag that holds the drawing back. Typed text goes to the change handler
 * of its own side, while a wish for another asset goes up to the parent.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { RetryLine } from '@/ui/states/RetryLine';

import { getWorth } from '../conversion';
import { getCalculatorTexts } from '../texts';
import type { Side, useConverter } from '../useConverter';
import { BoardGroup } from './BoardGroup';
import { CalculateBoard } from './CalculateBoard';
import { CalculateInput } from './CalculateInput';

type Props = {
  converter: ReturnType<typeof useConverter>;
  /** Toman for a dollar; null while it is not known. */
  dollar: number | null;
  /**
   * Gets the side whose asset is to be replaced; the choice itself is made outside this component.
   */
  onClickChangeCoin: (side: Side) => void;
};

/**
 * The order is the order on the screen, and each name is also the key into converter and
 * converter.change. The second one carries the dividing line.
 */
const sides: Side[] = ['first', 'second'];

/** The drawing is loaded after the fields have come. */
const useIsSettled = () => {
  // Starts as false, so the first render leaves the drawing out. Its frame has a fixed height of
  // 200, so nothing moves when the drawing comes.
  const [isSettled, setIsSettled] = useState(false);
  // The empty dependency list starts the timer once for each mount; later renders, such as those
  // from typing, don't restart it.
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), 100);
    // Leaving the page within the 100 ms stops the timer, so it can't set state afterwards.
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
};

/** The converter between two assets. */
export const CalculateCoins = ({ converter, dollar, onClickChangeCoin }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const texts = getCalculatorTexts(language);
  const isSettled = useIsSettled();
  // The boards below count from the first side alone. With an amount of 2 and a price of 1.5
  // dollars, getWorth gives 3; an empty amount gives 0, and a missing price gives null, which the
  // board shows as a dash.
  const { coin, amount } = converter.first;
  // Both Toman rows are for Persian only. In other languages they are false, which BoardGroup
  // drops together with their lines.
  const isPersian = language === 'fa';
  const borderColor = color.COLOR_BORDER_200;

  // Whether a side was typed decides its template: the typed amount stays as it was written, the
  // worked out one is rounded for display. The retry line appears only while the converter offers
  // a retry.
  return (
    <View style={styles.column}>
      <View style={[styles.fields, { borderColor }]}>
        <View style={styles.amounts}>
          {sides.map((side) => (
            <View key={side} style={side === 'second' && [styles.second, { borderColor }]}>
              <CalculateInput
                item={converter[side].coin}
                number={converter[side].amount}
                templete={converter[side].isTyped ? 'liveformat' : 'number'}
                type={side}
                onTextChange={(text) => converter.change[side](text)}
                onClickChangeCoin={onClickChangeCoin}
              />
            </View>
          ))}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={texts.swap}
          onPress={converter.swap}
          style={({ pressed }) => [styles.swap, { borderColor, opacity: pressed ? 0.6 : 1 }]}
        >
          <Icons.Convert width={20} height={20} stroke={color.COLOR_PRIMARY} />
        </Pressable>
      </View>
      {converter.retry && <RetryLine message={texts.assetsFailed} disabled={false} onPress={converter.retry} />}
      <BoardGroup>
        <CalculateBoard title={value.equal.trim()} price={getWorth(amount, coin?.usd)} currency />
        {isPersian && <CalculateBoard title={texts.tomanValue} price={getWorth(amount, coin?.toman)} farsiNum />}
        {isPersian && <CalculateBoard title={texts.tetherRate} price={dollar} farsiNum />}
      </BoardGroup>
      <View style={styles.drawing}>{isSettled && <Icons.CalLight width={200} height={200} />}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { paddingHorizontal: 20, gap: 16 },
  fields: { flexDirection: 'row', borderWidth: 1, borderRadius: 12 },
  amounts: { flex: 1, minWidth: 0 },
  second: { borderTopWidth: 1 },
  swap: { width: 44, alignItems: 'center', justifyContent: 'center', borderLeftWidth: 1 },
  drawing: { height: 200, alignItems: 'center' },
});
