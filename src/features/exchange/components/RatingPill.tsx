import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

/** "★ 4.25" */
export const RatingPill = ({ average }: { average: number }) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const text = formatLocalNumber(average || 0, language, 2, 2);
  return (
    <View style={[styles.pill, { backgroundColor: color.COLOR_ORANGE_LIGHT }]}>
      <Icons.Stars width={12} height={12} fill={color.COLOR_ORANGE_PRIMARY} stroke={color.COLOR_ORANGE_PRIMARY} />
      <Text
        accessibilityLabel={`${value.exchange_user_rating} ${text}`}
        size={12}
        weight="600"
        style={{ color: color.COLOR_TEXT_400 }}
      >
        {text}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', gap: 4, borderRadius: 8, paddingHorizontal: 6, height: 26 },
});
