import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  /** Of the first section, which stands closer to the search field. */
  first: boolean;
  onViewAll?: () => void;
};

export const ChooseSectionHeader = ({ title, first, onViewAll }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.header, { ...direction.row, marginTop: first ? 16 : 24 }]}>
      <Text size={14} weight="500" accessibilityRole="header" style={{ color: color.COLOR_TEXT_300 }}>
        {title}
      </Text>
      {onViewAll && (
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={`${value.choose_view_all} ${title}`}
          hitSlop={8}
          onPress={onViewAll}
          style={({ pressed }) => [styles.link, { ...direction.row, opacity: pressed ? 0.65 : 1 }]}
        >
          <Text size={12} style={{ color: color.COLOR_PRIMARY }}>
            {value.choose_view_all}
          </Text>
          <ForwardChevron size={16} color={color.COLOR_PRIMARY} />
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    minHeight: 36,
    marginHorizontal: 20,
    marginBottom: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  link: { minHeight: 36, alignItems: 'center', gap: 2 },
});
