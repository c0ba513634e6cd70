/*
 * Draws a summary as a card that switches between a two-line excerpt and the details its caller
 * supplies as a render function. Whether it is open is known only inside the card: the button
 * flips that state, and the body and button label follow from it. The header line gets its wording
 * from getUpdateText and then passes through writeDigits as a whole, so digits in a label that
 * came ready-made are covered too.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { getUpdateText } from '../content';
import type { CoinSummary } from '../models';
import { SummaryFrame, SummaryHeader } from './SummaryFrame';

type Props = {
  title: string;
  /**
   * Only fields that coin and exchange summaries share are picked, so either kind can be passed
   * in.
   */
  summary: Pick<CoinSummary, 'updatedAt' | 'updatedAtLabel' | 'shortSummary' | 'summary'>;
  badge?: ReactNode;
  /** Between the header and the text. */
  bar?: ReactNode;
  /** Takes the place of the short text. */
  renderDetails: () => ReactNode;
};

/** What users say, in two lines or in full. */
export const OpinionsCard = ({ title, summary, badge, bar, renderDetails }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  // Each mounted card keeps its own flag, so a remounted card is closed again. While it is false,
  // renderDetails is not called and the details cost nothing.
  const [isOpen, setOpen] = useState(false);
  return (
    <SummaryFrame>
      <SummaryHeader title={title} icon={Icons.Summary} badge={badge}>
        <Text size={11} style={[direction.text, { color: color.COLOR_TEXT_200 }]}>
          {writeDigits(`${value.updated_at}: ${getUpdateText(summary, language)}`, language)}
        </Text>
      </SummaryHeader>
      {bar}
      {isOpen ? (
        renderDetails()
      ) : (
        <Text size={13} numberOfLines={2} style={[styles.text, direction.text, { color: color.COLOR_TEXT_300 }]}>
          {summary.shortSummary || summary.summary}
        </Text>
      )}
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={({ pressed }) => [
          styles.button,
          direction.row,
          { backgroundColor: color.COLOR_PRIMARY_LIGHT, opacity: pressed ? 0.6 : 1 },
        ]}
      >
        <Text size={14} weight="500" style={{ color: color.COLOR_PRIMARY }}>
          {isOpen ? value.close_details : value.view_details}
        </Text>
        <Icons.Down width={16} height={16} stroke={color.COLOR_PRIMARY} style={isOpen && styles.up} />
      </Pressable>
    </SummaryFrame>
  );
};

/**
 * The excerpt reserves 46 = 2 × 23, two full lines, so a one-line text doesn't make the card
 * shorter.
 */
const styles = StyleSheet.create({
  text: { minHeight: 46, marginTop: 12, lineHeight: 23 },
  button: { height: 44, alignItems: 'center', justifyContent: 'center', gap: 6, marginTop: 10, borderRadius: 10 },
  up: { transform: [{ rotate: '180deg' }] },
});
