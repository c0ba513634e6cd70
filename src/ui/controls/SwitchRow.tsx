import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  onPress: () => void;
  active: boolean;
  disable?: boolean;
  /** Explains the setting. */
  onGuide?: () => void;
};

const aboutWords = { fa: 'توضیح', en: 'About' };

/** A setting that the whole row turns on and off. */
export const SwitchRow = ({ title, onPress, active, disable = false, onGuide }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row, { borderColor: color.PRIMARY_BORDER_COLOR }, disable && { opacity: 0.5 }]}>
      {/* under the texts, so that the explanation's button stands beside it and not inside */}
      <Pressable
        accessibilityRole="switch"
        accessibilityLabel={title}
        aria-checked={active}
        disabled={disable}
        onPress={onPress}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && { backgroundColor: color.COLOR_SURFACE_200 }]}
      />
      <View aria-hidden style={styles.title}>
        <Text
          size={14}
          numberOfLines={2}
          farsiNum={language === 'fa'}
          style={[direction.align, { color: color.COLOR_TEXT_400 }]}
        >
          {title}
        </Text>
      </View>
      {onGuide && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${aboutWords[language]}: ${title}`}
          onPress={onGuide}
          style={styles.guide}
        >
          <Icons.Info width={18} height={18} stroke={color.COLOR_TEXT_300} />
        </Pressable>
      )}
      <View style={styles.space} />
      <View aria-hidden style={styles.switch}>
        <AppSwitch value={active} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    height: 55,
    paddingHorizontal: 14,
    marginBottom: 10,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
  },
  title: { flexShrink: 1, pointerEvents: 'none' },
  guide: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  space: { flex: 1, pointerEvents: 'none' },
  switch: { pointerEvents: 'none' },
});
