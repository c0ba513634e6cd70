import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

const MOST = 2;

/** The symbols of a row's coins, the last chip counting those that do not fit. */
export const SymbolChips = ({ symbols }: { symbols: string[] }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const rest = symbols.length - MOST;
  const chips = rest > 0 ? [...symbols.slice(0, MOST), `+${writeDigits(rest, language)}`] : symbols;
  return chips.map((chip) => (
    <View key={chip} style={[styles.chip, { backgroundColor: color.COLOR_SURFACE_200 }]}>
      <Text size={10} weight="500" style={{ color: color.COLOR_TEXT_300 }}>
        {chip}
      </Text>
    </View>
  ));
};

const styles = StyleSheet.create({ chip: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: 6 } });
