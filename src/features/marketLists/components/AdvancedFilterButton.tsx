import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { keepSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { countActiveAdvancedFilters } from '../listState';
import type { MarketListConfig, MarketListState } from '../models';

type Props = { config: MarketListConfig; state: MarketListState; onPress: () => void };

/** Opens the filter screen and tells how many of its filters are set. */
export const AdvancedFilterButton = ({ config, state, onPress }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const fontStep = useFontStep();
  const { button, fa_button } = config.advanced_sheet;
  const label = getLocalizedLabel({ name: button, fa_name: fa_button }, language) || value.market_list_filters;
  const count = countActiveAdvancedFilters(config, state);
  return (
    <Pressable
      testID="market-list-advanced"
      accessibilityRole="button"
      accessibilityLabel={count ? `${label} (${writeDigits(count, language)})` : label}
      onPress={onPress}
      hitSlop={{ top: 2, bottom: 2 }}
      style={({ pressed }) => [
        styles.button,
        {
          ...direction.row,
          backgroundColor: color.COLOR_SURFACE_200,
          borderColor: count ? color.COLOR_PRIMARY : color.COLOR_BORDER_200,
          opacity: pressed ? 0.65 : 1,
        },
      ]}
    >
      <Text
        size={keepSize(12, fontStep)}
        numberOfLines={1}
        style={{ color: count ? color.COLOR_PRIMARY : color.COLOR_TEXT_400 }}
      >
        {label}
      </Text>
      {count ? (
        <View style={[styles.badge, { backgroundColor: color.COLOR_PRIMARY }]}>
          <Text
            size={10}
            weight="500"
            fontScale={false}
            farsiNum={language === 'fa'}
            style={{ color: color.COLOR_ON_PRIMARY }}
          >
            {count}
          </Text>
        </View>
      ) : (
        <Icons.Filter width={16} height={16} stroke={color.COLOR_TEXT_200} />
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { height: 40, alignItems: 'center', gap: 6, paddingHorizontal: 12, borderWidth: 1, borderRadius: 10 },
  badge: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
