import { Pressable, StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';

import { Icons } from '../icons/Icons';
import { Text } from '../text/Text';

type Props = {
  /** The name of an action; without it the button closes the toast. */
  text?: string;
  onPress?: () => void;
};

export const ToastButton = ({ text, onPress }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const close = language === 'fa' ? styles.closeLeft : styles.closeRight;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text ?? value.close}
      onPress={onPress}
      hitSlop={{ top: 6, bottom: 6 }}
      style={({ pressed }) => [styles.button, text ? styles.action : close, pressed && styles.pressed]}
    >
      {text ? (
        <Text numberOfLines={1} style={{ color: color.TAB_COLOR_ACTIVE }}>
          {text}
        </Text>
      ) : (
        <Icons.Add
          width={15}
          height={15}
          stroke={colorToHexWithOpacity(color.COLOR_TEXT_400, 0.7)}
          style={{ transform: [{ rotate: '45deg' }] }}
        />
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', minHeight: 38, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  // the cross is in the middle of 50 points; the outer ones are left to the header's button below
  closeLeft: { width: 44, marginLeft: 6, paddingRight: 6 },
  closeRight: { width: 44, marginRight: 6, paddingLeft: 6 },
  action: { minWidth: 50, maxWidth: 100, paddingHorizontal: 10 },
  pressed: { opacity: 0.6 },
});
