/*
 * Draws an amount with a choice of units, and leaves both values to the useAmount result that the
 * parent passes in. The language decides which units are on offer and in what order.
 */
import { useSharedValue } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { SegmentInput } from '@/ui/inputs/SegmentInput';

import { AMOUNT_UNIT } from '../investment';
import { amountUnits, type useAmount } from '../useAmount';

/**
 * Limits the text in the field, not the size of the number.
 */
const MOST_CHARACTERS = 15;

type Props = { label: string; keyText: 'first' | 'second'; field: ReturnType<typeof useAmount> };

export const AmountField = ({ label, keyText, field }: Props) => {
  const { value, language } = useTranlator();
  const currentIndex = useSharedValue(1);
  const labels = { usd: value.usd, toman: value.toman, coin: value.unit };
  // A segment's id is its AMOUNT_UNIT number, which may differ from its position: with only
  // dollars and coins on offer, position 1 would have id 2. That is why setIsChanges looks the id
  // up before it calls changeUnit, and keeps the present unit for a position without a segment.
  const segments = amountUnits[language].map((unit) => ({ id: AMOUNT_UNIT[unit], label: labels[unit] }));
  return (
    <SegmentInput
      accessibilityLabel={label}
      keyText={keyText}
      value={field.amount}
      onTextChange={field.change}
      segmentArray={segments}
      selectedIndex={field.unit}
      currentIndex={currentIndex}
      setIsChanges={(index) => field.changeUnit(segments[index]?.id ?? field.unit)}
      fontSizeInput={18}
      maxLength={MOST_CHARACTERS}
    />
  );
};
