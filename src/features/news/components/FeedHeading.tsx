import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { SectionTitle } from '@/ui/text/SectionTitle';

/** The children stand at the other end. */
export const FeedHeading = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={[styles.line, useDirection().row]}>
    <SectionTitle>{title}</SectionTitle>
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: { minHeight: 52, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 20 },
});
