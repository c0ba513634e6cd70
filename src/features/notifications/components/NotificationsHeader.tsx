import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { BackButton, HeaderButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

type Props = { title: string; onPressSettings?: () => void };

export const NotificationsHeader = ({ title, onPressSettings }: Props) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <HeaderBase>
      <BackButton onPress={() => navigation.goBack()} style={styles.slot} />
      <Text
        accessibilityRole="header"
        size={16}
        weight="bold"
        numberOfLines={1}
        style={{ flex: 1, color: color.COLOR_TEXT_400, ...direction.align }}
      >
        {title}
      </Text>
      {onPressSettings ? (
        <HeaderButton
          accessibilityLabel={value.notifications_copy.settings}
          onPress={onPressSettings}
          style={[styles.slot, styles.centred]}
        >
          <Icons.Setting width={24} height={24} stroke={color.COLOR_TEXT_400} />
        </HeaderButton>
      ) : (
        <View style={styles.slot} />
      )}
    </HeaderBase>
  );
};

const styles = StyleSheet.create({
  slot: { width: LayoutConstants.HeaderHeight, height: LayoutConstants.HeaderHeight },
  centred: { alignItems: 'center' },
});
