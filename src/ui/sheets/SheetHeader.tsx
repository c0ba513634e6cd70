import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** A sheet's title over a line. */
export const SheetHeader = ({ title }: { title: string }) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <Text
          size={16}
          weight="700"
          accessibilityRole="header"
          style={{ color: color.COLOR_TEXT_500, ...direction.align }}
        >
          {title}
        </Text>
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
