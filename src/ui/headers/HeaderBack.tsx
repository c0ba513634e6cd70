import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { Icons } from '../icons/Icons';
import { LayoutConstants } from '../layout/constants';
import { Text } from '../text/Text';
import { HeaderBase } from './HeaderBase';
import { BackButton, HeaderButton } from './HeaderButton';

type Props = {
  navigation: { goBack: () => void };
  title?: string;
  transparent?: boolean;
  /** Runs before the screen goes back. */
  onPressBack?: () => void;
  onPressDeleteAll?: () => void;
};

/** The header of settings and form screens. */
export const HeaderBack = ({ navigation, title, transparent, onPressBack, onPressDeleteAll }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const goBack = () => {
    onPressBack?.();
    navigation.goBack();
  };
  return (
    <HeaderBase transparent={transparent}>
      <BackButton onPress={goBack} style={styles.slot} />
      <Text
        accessibilityRole="header"
        size={16}
        weight="bold"
        numberOfLines={1}
        style={[styles.title, { color: color.COLOR_TEXT_400, textAlign: onPressDeleteAll ? 'center' : 'right' }]}
      >
        {title}
      </Text>
      {onPressDeleteAll ? (
        <HeaderButton
          accessibilityLabel={value.delete_all}
          onPress={onPressDeleteAll}
          style={[styles.slot, styles.right]}
        >
          <Icons.Delete width={24} height={24} stroke={color.COLOR_TEXT_400} strokeWidth={1.5} />
        </HeaderButton>
      ) : (
        <View style={styles.slot} />
      )}
    </HeaderBase>
  );
};

const styles = StyleSheet.create({
  slot: { width: LayoutConstants.HeaderHeight, height: LayoutConstants.HeaderHeight },
  right: { alignItems: 'center' },
  title: { flex: 1, lineHeight: 40 },
});
