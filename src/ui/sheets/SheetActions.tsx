import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { SheetButton } from '@/ui/sheets/SheetButton';

type Props = {
  leaveTitle?: string;
  onLeave: () => void;
  /** Without it there is only the way out. */
  action?: { title?: string; onPress?: () => unknown; fetching?: boolean; destructive?: boolean };
};

/** The way out of a sheet and, to its right in both languages, what the sheet is there for. */
export const SheetActions = ({ leaveTitle, onLeave, action }: Props) => {
  const { color } = useTheme();
  return (
    <View style={styles.row}>
      <SheetButton
        title={leaveTitle}
        color={color.COLOR_TEXT_300}
        backgroundColor={color.COLOR_SURFACE_200}
        onPress={onLeave}
        style={styles.button}
      />
      {action && (
        <SheetButton
          title={action.title}
          color={action.destructive ? color.COLOR_TEXT_ON : color.COLOR_ON_PRIMARY}
          backgroundColor={action.destructive ? color.COLOR_RED_PRIMARY : color.COLOR_PRIMARY}
          onPress={action.onPress}
          fetching={action.fetching}
          style={[styles.button, action.title !== undefined && action.title.length > 16 && styles.long]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 10, marginTop: 16 },
  button: { flex: 1 },
  // keeps the title on one line
  long: { flex: 1.6 },
});
