import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { Icons } from '../icons/Icons';

type Props = {
  accessibilityLabel: string;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const HeaderButton = ({ style, ...props }: Props) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    style={({ pressed }) => [style, { justifyContent: 'center', opacity: pressed ? 0.6 : 1 }]}
  />
);

/** The chevron at the left edge; it points left in both languages. */
export const BackButton = ({ onPress, style }: Pick<Props, 'onPress' | 'style'>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <HeaderButton accessibilityLabel={value.go_back} onPress={onPress} style={[style, { alignItems: 'flex-start' }]}>
      <Icons.Down width={24} height={24} stroke={color.COLOR_TEXT_400} style={{ transform: [{ rotate: '90deg' }] }} />
    </HeaderButton>
  );
};
