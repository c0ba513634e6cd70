import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { SectionBoundary } from '../states/SectionBoundary';
import { SectionTitle } from '../text/SectionTitle';

/** One section of a detail page; `DetailCardSkeleton` stands in for it. */
export const DetailCard = ({ title, children }: { title?: string; children: ReactNode }) => {
  const { color } = useTheme();
  return (
    <View style={[styles.card, { borderColor: color.COLOR_BORDER_200 }]}>
      {title ? <SectionTitle>{title}</SectionTitle> : null}
      <SectionBoundary>{children}</SectionBoundary>
    </View>
  );
};

const styles = StyleSheet.create({ card: { borderWidth: 1, borderRadius: 12, padding: 14, gap: 12 } });
