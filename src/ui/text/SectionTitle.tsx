import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';

import { Text } from './Text';

/** The heading of a part of a page or of a sheet. */
export const SectionTitle = ({ children }: { children: string }) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Text size={16} weight="700" accessibilityRole="header" style={{ color: color.COLOR_TEXT_500, ...direction.align }}>
      {children}
    </Text>
  );
};
