/*
 * Lays out the portfolio tab's header in three parts: a loader while a fetch is pending, the
 * title, and a settings button if the caller gives a handler for it.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { HeaderButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

type Props = {
  /** The portfolio on screen is being fetched. */
  pending: boolean;
  /** Opens the sheet that renames and deletes the portfolio; none is shown without it. */
  pressSetting?: () => void;
};

export const PortfolioHeader = ({ pending, pressSetting }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <HeaderBase>
      <View style={styles.slot}>{pending && <LogoLoader size={20} accessibilityLabel={value.loading_text} />}</View>
      <Text accessibilityRole="header" size={16} weight="bold" style={[styles.title, { color: color.COLOR_TEXT_400 }]}>
        {value.tab2}
      </Text>
      {pressSetting ? (
        <HeaderButton accessibilityLabel={value.edit_portfo} onPress={pressSetting} style={styles.slot}>
          <Icons.Setting width={24} height={24} stroke={color.COLOR_TEXT_400} />
        </HeaderButton>
      ) : (
        <View style={styles.slot} />
      )}
    </HeaderBase>
  );
};

/**
 * Both side slots keep the same width whether or not something is in them, so the title stays
 * centred and does not jump when the loader comes and goes. The empty View drawn in place of a
 * missing settings button is there for the same reason.
 */
const styles = StyleSheet.create({
  slot: {
    width: LayoutConstants.HeaderHeight,
    height: LayoutConstants.HeaderHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1, textAlign: 'center' },
});
