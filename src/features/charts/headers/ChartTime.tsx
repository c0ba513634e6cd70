/*
 * Writes a moment as a row of short texts in the reader's language, clock first, with a dash
 * before each part but the first. The dashes are hidden from screen readers.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { getChartDateLabels } from '../series/dateLabels';

type Props = {
  time: number;
  /** Persian readers see the Gregorian date as well. */
  bothDates?: boolean;
};

/** The day and the clock. Each part keeps the direction of its own script. */
export const ChartTime = ({ time, bothDates }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const { faDate, enDate, faClock, enClock } = getChartDateLabels(time);
  // bothDates matters to Persian readers only; English ones get the clock and the Gregorian date
  // either way.
  const persianParts = bothDates ? [faClock, enDate, faDate] : [faClock, faDate];
  // The parts also serve as keys, so they have to differ. Only the Persian date is written from
  // right to left.
  const parts = isPersian ? persianParts : [enClock, enDate];
  const style = { color: color.COLOR_TEXT_200 };
  return (
    <ReadAsOne style={styles.row}>
      {parts.map((part, index) => (
        <Fragment key={part}>
          {index > 0 && (
            <Text aria-hidden size={10} style={style}>
              -
            </Text>
          )}
          <Text size={10} style={[style, { writingDirection: part === faDate ? 'rtl' : 'ltr' }]}>
            {part}
          </Text>
        </Fragment>
      ))}
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
