/*
 * Stacks a caption over the form control it is given, with the caption in a muted theme colour and
 * aligned to the reading direction.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

type Props = { caption: string; half?: boolean; children: ReactNode };

/** A part of the form under its name. */
export const Field = ({ caption, half, children }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[styles.field, half && styles.half]}>
      <Text size={13} numberOfLines={1} style={{ color: color.COLOR_TEXT_200, ...direction.align }}>
        {caption}
      </Text>
      {children}
    </View>
  );
};

/**
 * Two halves in one row share its width, and minWidth 0 lets long content shrink instead of
 * pushing its neighbour out.
 */
const styles = StyleSheet.create({ field: { gap: 8, marginTop: 16 }, half: { flex: 1, minWidth: 0 } });
