import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Text } from '@/ui/text/Text';

type Props<Id extends string> = {
  units: { id: Id; label: string }[];
  selected: Id;
  width: number;
  /** Called with another unit than before. Without it the track only names the unit. */
  onSelect?: (id: Id) => void;
};

/** The unit of the amount beside it. */
export const UnitTrack = <Id extends string>({ units, selected, width, onSelect }: Props<Id>) => {
  const { color } = useTheme();
  return (
    <View style={[styles.track, { width, backgroundColor: color.COLOR_SURFACE_200 }]}>
      {units.map(({ id, label }) => {
        const isSelected = id === selected;
        const face = (
          <View style={[styles.unit, isSelected && { backgroundColor: color.COLOR_SURFACE_100 }]}>
            <Text
              size={12}
              weight={isSelected ? '600' : '500'}
              numberOfLines={1}
              style={{ color: isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }}
            >
              {label}
            </Text>
          </View>
        );
        if (!onSelect) {
          return (
            <View key={id} style={styles.slot}>
              {face}
            </View>
          );
        }
        return (
          <Pressable
            key={id}
            accessibilityRole="button"
            {...selectedState(isSelected)}
            onPress={() => !isSelected && onSelect(id)}
            hitSlop={{ top: 7, bottom: 7 }}
            style={styles.slot}
          >
            {face}
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { height: 36, flexDirection: 'row', padding: 3, borderRadius: 9, marginHorizontal: 7 },
  slot: { flex: 1, minWidth: 0 },
  unit: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 7, paddingHorizontal: 2 },
});
