import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';

import { Icons } from '../icons/Icons';

type Props = { color: ColorValue; size?: number; style?: StyleProp<ViewStyle> };

/** Leads on to a full list or a detail page: it points where the language reads to. */
export const ForwardChevron = ({ color, size = 18, style }: Props) => {
  const { language } = useTranlator();
  const rotate = language === 'fa' ? '90deg' : '-90deg';
  return (
    <Icons.Down
      width={size}
      height={size}
      stroke={color}
      strokeWidth={24 / size}
      style={[{ transform: [{ rotate }] }, style]}
    />
  );
};
