/*
 * Shows a label and the present figure that belongs to the choice made for an alarm.
 * getCurrentValue takes the figure from the coin, while mode, unit and period settle the label and
 * the format. Nothing is stored here, so a new figure arrives as a changed coin.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { AlarmCoin } from '../models';
import { type AlarmChoice, getCurrentValue } from '../target';

const percentLabels = { '1h': 'alarm_current_percent_1h', '24h': 'alarm_current_percent_24h' } as const;

type Props = { choice: AlarmChoice; coin: AlarmCoin };

/** What the alarm watches, as it stands now. */
export const CurrentValue = ({ choice, coin }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const isPercent = choice.mode === 'percent';
  // When the coin lacks this figure, the text gets an empty value, a dash to show instead and no
  // Toman mark.
  const current = getCurrentValue(choice, coin);
  // In percent mode the unit plays no part, even if it is 'toman'. The template also goes into
  // identityKey: coin 1 with a daily change gives '1 percent 24h', so another coin, unit or period
  // gives another key.
  const template = isPercent ? 'percent' : choice.unit;
  return (
    <ReadAsOne style={[styles.row, direction.row]}>
      <Text size={13} style={{ color: color.COLOR_TEXT_300 }}>
        {value[isPercent ? percentLabels[choice.period] : 'alarm_current_price'].trim()}
      </Text>
      <View style={[styles.figure, direction.row]}>
        <AnimatedPriceText
          value={current ?? ''}
          formattedValue={current === undefined ? '—' : undefined}
          identityKey={`${coin.id} ${template} ${choice.period}`}
          template={template}
          toman={template === 'toman' && current !== undefined}
          size={13}
          weight="500"
          initColor={color.COLOR_TEXT_300}
        />
        {isPercent && (
          <Text size={11} style={{ color: color.COLOR_TEXT_200 }}>
            {value.in_dollars}
          </Text>
        )}
      </View>
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 44, alignItems: 'center', justifyContent: 'space-between' },
  figure: { alignItems: 'center', gap: 4 },
});
