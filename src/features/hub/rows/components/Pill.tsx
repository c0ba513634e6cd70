import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { Text } from '@/ui/text/Text';

import { categoryLooks } from '../categories';

type Props = { text: string; color: string; background: string; icon?: ReactNode };

/** A small coloured label on a card. */
export const Pill = ({ text, color, background, icon }: Props) => {
  const direction = useDirection();
  const surface = useTheme().color.COLOR_SURFACE_100;
  return (
    <View style={[styles.pill, direction.row, { backgroundColor: background }]}>
      {icon}
      <Text size={10} weight="500" style={{ color: standOut(color, background, 4.5, surface) }}>
        {text}
      </Text>
    </View>
  );
};

/** Nothing for a category without a name. */
export const CategoryPill = ({ categoryId = 0 }: { categoryId?: number }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const look = categoryLooks[categoryId];
  return look ? <Pill text={value[look.text]} color={color[look.color]} background={color[look.background]} /> : null;
};

const styles = StyleSheet.create({
  pill: { alignItems: 'center', gap: 2, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 20 },
});
