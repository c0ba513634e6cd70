import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';
import { SectionBoundary } from '@/ui/states/SectionBoundary';
import { Text } from '@/ui/text/Text';

type Props = {
  /** While it is empty a skeleton stands in its place. */
  title: string;
  children: ReactNode;
};

/** A titled part of a coin's overview. */
export const Section = ({ title, children }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={styles.section}>
      <View style={[styles.heading, direction.column]}>
        {title ? (
          <Text
            accessibilityRole="header"
            size={17}
            weight="700"
            numberOfLines={1}
            style={{ color: color.COLOR_TEXT_400, ...direction.text }}
          >
            {title}
          </Text>
        ) : (
          <Skeleton width={140} height={15} />
        )}
      </View>
      <SectionBoundary>{children}</SectionBoundary>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, gap: 12 },
  heading: { height: 28, justifyContent: 'center' },
});
