import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { Text } from '@/ui/text/Text';

type Props = { title: string; onPress: () => void; active: boolean; disable?: boolean };

/** A setting that the whole row turns on and off. */
export const SwitchRow = ({ title, onPress, active, disable = false }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={title}
      aria-checked={active}
      disabled={disable}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        direction.row,
        { borderColor: color.PRIMARY_BORDER_COLOR },
        pressed && { opacity: 0.75 },
        disable && { opacity: 0.5 },
      ]}
    >
      <Text size={14} numberOfLines={1} farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_400 }}>
        {title}
      </Text>
      <View aria-hidden style={{ pointerEvents: 'none' }}>
        <AppSwitch value={active} />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 55,
    paddingHorizontal: 14,
    marginBottom: 10,
    borderWidth: 1,
    borderRadius: 10,
  },
});
