/*
 * Gives each group of input samples a bordered block with a small title above its children,
 * coloured from the theme.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

type Props = { title: string; children: ReactNode };

/**
 * The border is on the top edge only, so stacked sections are separated by one line and not two.
 */
export const Section = ({ title, children }: Props) => {
  const { color } = useTheme();
  return (
    <View style={{ padding: 20, gap: 10, borderTopWidth: 1, borderColor: color.COLOR_BORDER_200 }}>
      <Text size={12} weight="600" style={{ color: color.COLOR_TEXT_200 }}>
        {title}
      </Text>
      {children}
    </View>
  );
};
