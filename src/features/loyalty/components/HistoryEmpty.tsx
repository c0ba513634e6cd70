/*
 * Shows the general empty state with the given text and an icon, but without a button to try
 * again.
 */
import { StyleSheet, View } from 'react-native';

import { Empty } from '@/ui/states/Empty';

/** Says how a history begins. */
export const HistoryEmpty = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <Empty showIcon description={text} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 40 } });
