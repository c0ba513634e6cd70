import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { LayoutConstants } from '@/ui/layout/constants';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import { useSinglePress } from './useSinglePress';

type Props = {
  title: string;
  icon?: Icon;
  /** Stands beside the loader. */
  loadingTitle?: string;
  loading?: boolean;
  /** Off while the form is not complete. */
  active?: boolean;
  /** A link leads out of the app. */
  role?: 'button' | 'link';
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/** The main button of forms and pages. It takes no second press while the first one is at work. */
export const AuthButton = ({
  title,
  icon: Mark,
  loadingTitle,
  loading = false,
  active = true,
  role = 'button',
  onPress,
  style,
}: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const press = useSinglePress(onPress, loading);
  const ink = active ? color.COLOR_ON_PRIMARY : color.COLOR_TEXT_200;
  return (
    <Pressable
      accessibilityRole={role}
      accessibilityLabel={title}
      aria-busy={loading}
      disabled={!active}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.button,
        {
          ...direction.row,
          backgroundColor: active ? color.COLOR_PRIMARY : color.PRIMARY_INPUT_COLOR,
          opacity: pressed && !loading ? 0.8 : 1,
        },
        style,
      ]}
    >
      {Mark && !loading && <Mark width={20} height={20} stroke={ink} />}
      {(!loading || loadingTitle) && (
        <Text size={16} weight="500" style={[styles.title, { color: ink }]}>
          {loading ? loadingTitle : title}
        </Text>
      )}
      {loading && <LogoLoader size={20} color={ink} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 50,
    gap: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: LayoutConstants.BORDER_RADIUS_BUTTON,
  },
  // a long title takes two lines
  title: { flexShrink: 1, lineHeight: 23, textAlign: 'center' },
});
