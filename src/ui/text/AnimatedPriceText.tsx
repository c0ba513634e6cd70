// PLACEHOLDER: plain text until the flash is built
import type { ComponentProps } from 'react';

import { type AmountKind, defaultFormatters } from '@/core/numbers/formatters';

import { Text } from './Text';

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  value: number | string;
  template?: AmountKind;
  formattedValue?: string;
  identityKey?: string | number;
  initColor?: string;
  transition?: boolean;
};

export const AnimatedPriceText = ({
  value,
  template,
  formattedValue,
  initColor,
  style,
  identityKey: _key,
  transition: _transition,
  ...props
}: Props) => (
  <Text {...props} style={[style, { color: initColor }]}>
    {formattedValue ?? defaultFormatters.format(value || '0', template)}
  </Text>
);
