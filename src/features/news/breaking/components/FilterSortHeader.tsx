import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';

import { FeedHeading } from '../../components/FeedHeading';

/** The title of the news, with the way to their order. */
export const FilterSortHeader = ({ onPress }: { onPress: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <FeedHeading title={value.breaking_news}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.sorting_title}
        onPress={onPress}
        style={({ pressed }) => [styles.target, pressed && { opacity: 0.6 }]}
      >
        <View style={[styles.button, { borderColor: color.COLOR_BORDER_200 }]}>
          <Icons.Filter width={20} height={20} stroke={color.COLOR_TEXT_200} />
        </View>
      </Pressable>
    </FeedHeading>
  );
};

const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginHorizontal: -4 },
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 10 },
});
