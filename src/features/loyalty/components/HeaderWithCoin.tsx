/*
 * Puts a back button, a title and the coin balance in one row. The balance reads the account query
 * itself, so a page has to hand over nothing but its title. It has three looks: a loader while the
 * first number is on its way, the number once it is known, and a button to try again when there is
 * none.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { BackButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { useLoyaltyUserQuery } from '../queries';

/** The coins that the user has, as far as they are known. */
const Balance = () => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const query = useLoyaltyUserQuery();
  // Undefined means not known, while 0 is a real balance; the checks below compare with undefined
  // to keep the two apart.
  const points = query.data?.points;
  useRefreshStaleQuery(useIsFocused(), query);

  // The loader shows only while there is no number. During a later refresh the old one stays.
  if (points === undefined && query.isFetching) {
    return <LogoLoader size={20} accessibilityLabel={value.loading_text} />;
  }
  // With 120 points the label is that of the balance; without a number it is the call to try
  // again, in the primary colour, followed by a dash.
  const [label, ink] =
    points === undefined ? [value.try_again, color.COLOR_PRIMARY] : [value.my_points, color.COLOR_TEXT_200];
  // Both looks share this label and style, so the row does not change its layout when the number
  // arrives.
  const common = { accessibilityLabel: `${label}: ${points ?? '—'}`, style: [styles.coins, direction.row] };
  const content = (
    <>
      <Icons.Loyalty
        width={LayoutConstants.tabbarIcon}
        height={LayoutConstants.tabbarIcon}
        stroke={color.COLOR_PRIMARY}
      />
      <Text size={12} style={{ color: ink }}>
        {label}
      </Text>
      <Text size={14} weight="bold" farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_400 }}>
        {points ?? '—'}
      </Text>
    </>
  );
  if (points !== undefined) return <ReadAsOne {...common}>{content}</ReadAsOne>;
  // Only the look without a number can be pressed, because a press does nothing but fetch the
  // account again.
  return (
    <Pressable {...common} accessibilityRole="button" hitSlop={12} onPress={() => void query.refetch()}>
      {content}
    </Pressable>
  );
};

/** The header of the loyalty pages, with the coins that the user has. */
export const HeaderWithCoin = ({ title }: { title: string }) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  return (
    <HeaderBase>
      <View style={styles.start}>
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
      <View style={styles.balance}>
        <Balance />
      </View>
    </HeaderBase>
  );
};

/**
 * Both sides start at 110 wide, which centres the title. When room runs short, the start gives way
 * first: if 50 are lacking beside a title 200 wide, it takes nearly all of them, as 110 × 1000
 * outweighs 200 × 1. Once it is down to the header's height, the title shrinks and is cut to one
 * line.
 */
const styles = StyleSheet.create({
  // the title stands in the middle while there is room
  start: { width: 110, minWidth: LayoutConstants.HeaderHeight, flexShrink: 1000 },
  back: { width: LayoutConstants.HeaderHeight, height: LayoutConstants.HeaderHeight },
  title: { flexGrow: 1, flexShrink: 1, textAlign: 'center' },
  balance: { minWidth: 110, alignItems: 'flex-end', paddingLeft: 8, paddingRight: 12 },
  coins: { alignItems: 'center', gap: 4 },
});
