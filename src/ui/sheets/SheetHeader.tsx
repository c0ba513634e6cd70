import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { SectionTitle } from '@/ui/text/SectionTitle';

/** A sheet's title over a line. */
export const SheetHeader = ({ title }: { title: string }) => {
  const { color } = useTheme();
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <SectionTitle>{title}</SectionTitle>
      </View>
      <View style={[styles.line, { backgroundColor: color.PRIMARY_BORDER_COLOR }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignSelf: 'stretch', marginBottom: 12 },
  title: { minHeight: 30, justifyContent: 'center', marginBottom: 10 },
  line: { height: 1 },
});
