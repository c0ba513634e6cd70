/*
 * Lists facts as rows in a bordered table, the label above its text. A fact with an address is
 * drawn in the primary colour and opens through `openContact`; one without gets no press handler.
 * Labels double as React keys, so no two facts in a table may share one.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { keepOrder } from '@/core/language/keepOrder';
import { useTheme } from '@/core/theme/theme';
import { openContact } from '@/core/utils/links';
import { PressableFact } from '@/ui/controls/PressableFact';
import { Text } from '@/ui/text/Text';

import type { Fact } from '../facts';

/** Facts by name, one below the other. */
export const FactTable = ({ facts }: { facts: Fact[] }) => {
  const { color } = useTheme();
  const direction = useDirection();
  // `index && 1` gives the first row a top border of 0, since the table's own border already runs
  // there, and each later row a dividing line of 1.
  return (
    <View style={[styles.table, { borderColor: color.COLOR_BORDER_200 }]}>
      {facts.map(({ label, text, address }, index) => (
        <PressableFact
          key={label}
          accessibilityRole="link"
          accessibilityLabel={`${label} ${text}`}
          onPress={address ? () => void openContact(address) : undefined}
          style={({ pressed }) => [
            styles.row,
            { borderColor: color.COLOR_BORDER_200, borderTopWidth: index && 1, opacity: pressed ? 0.65 : 1 },
          ]}
        >
          <Text size={12} style={{ color: color.COLOR_TEXT_200, ...direction.text }}>
            {label}
          </Text>
          <Text weight="500" style={{ color: address ? color.COLOR_PRIMARY : color.COLOR_TEXT_500, ...direction.text }}>
            {keepOrder(text)}
          </Text>
        </PressableFact>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderRadius: 10 },
  row: { padding: 12, gap: 4 },
});
