import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { Text } from '@/ui/text/Text';

type Props = {
  /** From left to right. */
  kinds: MarketKind[];
  selected: MarketKind;
  onSelect: (kind: MarketKind) => void;
};

export const MarketSegments = ({ kinds, selected, onSelect }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View accessibilityRole="tablist" style={[styles.track, { backgroundColor: color.COLOR_SURFACE_200 }]}>
      {kinds.map((kind) => {
        const isSelected = kind === selected;
        return (
          <Pressable
            key={kind}
            accessibilityRole="tab"
            aria-selected={isSelected}
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => onSelect(kind)}
            style={[
              styles.segment,
              isSelected && { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 },
            ]}
          >
            <Text
              size={13}
              weight={isSelected ? '500' : '400'}
              numberOfLines={1}
              style={{ color: isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_200 }}
            >
              {value[`super_app_market_${kind}`]}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { flexDirection: 'row', height: 41, marginHorizontal: 20, padding: 3, borderRadius: 12 },
  segment: {
    // long names take more of the track
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
  },
});
