import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Text } from '@/ui/text/Text';

import { rangeToDraft, type RangeTexts } from '../advancedDraft';
import type { RangeField } from '../models';

type Props = { presets: RangeField['presets']; value: RangeTexts; onSelect: (texts: RangeTexts) => void };

/** Ranges that are often wanted. */
export const RangePresets = ({ presets, value, onSelect }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.presets, direction.row]}>
      {presets.map((preset) => {
        const texts = rangeToDraft(preset.value);
        const isSelected = texts.min === value.min.trim() && texts.max === value.max.trim();
        return (
          <Pressable
            key={`${texts.min}:${texts.max}`}
            accessibilityRole="button"
            {...selectedState(isSelected)}
            onPress={() => onSelect(texts)}
            hitSlop={5}
            style={({ pressed }) => [
              styles.preset,
              { borderColor: isSelected ? color.COLOR_PRIMARY : color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 },
            ]}
          >
            <Text size={12} style={{ color: isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }}>
              {getLocalizedLabel(preset, language)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  presets: { flexWrap: 'wrap', gap: 8 },
  preset: { height: 34, justifyContent: 'center', paddingHorizontal: 12, borderWidth: 1, borderRadius: 10 },
});
