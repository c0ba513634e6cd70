import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { ConfirmationFrame } from '@/ui/sheets/ConfirmationFrame';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { Text } from '@/ui/text/Text';

import { composerTexts } from '../texts';
import type { TopicCategory } from '../useTopicCategories';

type Props = {
  isVisible: boolean;
  categories: TopicCategory[];
  selectedId: number;
  onSelect: (id: number) => void;
  onClose: () => void;
};

export const TopicCategorySheet = ({ isVisible, categories, selectedId, onSelect, onClose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <ConfirmationFrame isVisible={isVisible} title={composerTexts.category} onCancel={onClose}>
      {categories.map(({ id, title }) => {
        const isSelected = id === selectedId;
        return (
          <Pressable
            key={id}
            accessibilityRole="button"
            {...selectedState(isSelected)}
            onPress={() => {
              onSelect(id);
              onClose();
            }}
            style={[
              styles.row,
              direction.row,
              { borderColor: isSelected ? color.COLOR_PRIMARY : color.COLOR_BORDER_200 },
            ]}
          >
            <Text style={{ color: isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }}>{title}</Text>
            {isSelected && <Icons.Selected width={18} height={18} stroke={color.COLOR_PRIMARY} />}
          </Pressable>
        );
      })}
      <SheetButton
        title={value.close}
        color={color.COLOR_TEXT_400}
        backgroundColor={color.COLOR_SURFACE_200}
        onPress={onClose}
        style={styles.close}
      />
    </ConfirmationFrame>
  );
};

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  close: { alignSelf: 'stretch', marginTop: 8 },
});
