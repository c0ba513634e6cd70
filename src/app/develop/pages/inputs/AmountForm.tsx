/*
 * Shows a form with an amount and a unit that are kept as a draft, and a send button that copies
 * them into a line of text and empties the draft. The draft hook owns the values; the input
 * changes them through updater functions, and draftKind tells the hook how to read and merge
 * stored drafts.
 */
import { useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { readNumber, readRecord, readText } from '@/data/requests/readers';
import { type DraftKind, useDraft } from '@/features/drafts';
import { AuthButton } from '@/ui/controls/AuthButton';
import { SegmentInput } from '@/ui/inputs/SegmentInput';
import { Text } from '@/ui/text/Text';

import { Section } from './Section';

const draftKind: DraftKind<{ amount: string; unit: number }> = {
  // Takes stored data of unknown shape and yields a complete draft. A unit that cannot be read
  // becomes 0, the id of USD.
  read: (stored) => {
    const { amount, unit } = readRecord(stored);
    return { amount: readText(amount), unit: readNumber(unit) ?? 0 };
  },
  // The later draft wins only if it has an amount. Joining 5 Toman with a later empty draft in
  // dollars keeps 5 Toman, unit included; the text "0" counts as an amount.
  join: (earlier, later) => (later.amount ? later : earlier),
};

/**
 * Ids run against the positions here: slot 0 is Toman with id 1, slot 1 is USD with id 0. The
 * draft stores ids, so a slot must be translated before it is saved.
 */
const segments = [
  { id: 1, label: 'Toman' },
  { id: 0, label: 'USD' },
];

/** The draft of a form is empty once it has been sent, and counts dollars again. */
export const AmountForm = () => {
  const { color } = useTheme();
  const [draft, change] = useDraft('develop amount', draftKind);
  const currentIndex = useSharedValue(0);
  const [sent, setSent] = useState('');
  // Reads the label by id and not by position, then clears the draft by reading undefined, which
  // takes the same defaults as a draft that was never stored.
  const send = () => {
    setSent(`${draft.amount} ${segments.find(({ id }) => id === draft.unit)?.label}`);
    change(() => draftKind.read(undefined));
  };
  return (
    <Section title="An amount, its unit and a draft">
      <SegmentInput
        accessibilityLabel="drafted amount"
        value={draft.amount}
        onTextChange={(amount) => change((current) => ({ ...current, amount }))}
        keyText="amount"
        segmentArray={segments}
        selectedIndex={draft.unit}
        currentIndex={currentIndex}
        setIsChanges={(slot) => change((current) => ({ ...current, unit: segments[slot]?.id ?? current.unit }))}
      />
      <AuthButton title="Send" onPress={send} />
      <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
        sent: {sent}
      </Text>
    </Section>
  );
};
