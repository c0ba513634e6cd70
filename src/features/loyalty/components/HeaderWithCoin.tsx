import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { BackButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  /** The balance is still on its way. */
  pending?: boolean;
  userCoins: number;
};

/** The header of the loyalty pages, with the coins that the user has. */
export const HeaderWithCoin = ({ title, pending = false, userCoins }: Props) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  return (
    <HeaderBase>
      <View style={styles.side}>
        <BackButton onPress={() => navigation.goBack()} style={styles.back} />
      </View>
      <Text
        accessibilityRole="header"
        size={16}
        weight="bold"
        numberOfLines={1}
        style={[styles.title, { color: color.COLOR_TEXT_400 }]}
      >
        {title}
      </Text>
      <View style={[styles.side, styles.balance]}>
        {pending ? (
          <LogoLoader size={20} accessibilityLabel={value.loading_text} />
        ) : (
          <View
            accessible
            accessibilityLabel={`${value.my_points}: ${userCoins}`}
            style={[styles.coins, direction.row]}
          >
            <Icons.Loyalty width={18} height={18} stroke={color.COLOR_PRIMARY} />
            <Text size={14} weight="bold" farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_400 }}>
              {userCoins}
            </Text>
          </View>
        )}
      </View>
    </HeaderBase>
  );
};

const styles = StyleSheet.create({
  side: { width: 110 },
  back: { width: LayoutConstants.HeaderHeight, height: LayoutConstants.HeaderHeight },
  title: { flex: 1, textAlign: 'center' },
  balance: { alignItems: 'flex-end', paddingRight: 12 },
  coins: { alignItems: 'center', gap: 4 },
});
