/*
 * Lays out a header as a back button, a title and up to three buttons after it, depending on which
 * callbacks and flags are passed. The title stretches over what is left, so its centring depends
 * on the widths to both sides of it. Empty views of the buttons' own sizes are put in as
 * counterweights for that reason.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { BackButton, HeaderButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

type Props = {
  navigation: { goBack: () => void };
  title: string;
  /** In place of going back. */
  pressBack?: () => void;
  /**
   * A button for settings or for the filter appears when its callback is passed; leaving the
   * callback out is the way to hide it.
   */
  pressSetting?: () => void;
  pressFilter?: () => void;
  resetFilter?: () => void;
  /** A filter is set: it can be reset. */
  activeFilter?: boolean;
  /** The filtered list is loading. */
  pending?: boolean;
};

/** The header of the pages about watchlists. */
export const WatchListHeader = ({ navigation, title, pressBack, pressSetting, pressFilter, ...filter }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // An active filter adds the reset button, a dot on the filter button and a narrow spacer after
  // the back button. Pending swaps the filter icon for a loader, but the button can still be
  // pressed.
  const { activeFilter = false, pending = false, resetFilter } = filter;
  // Without either button an empty square takes their place, as wide as the back button, so that
  // the title stays in the middle. The reset button does not count here, since it has its own
  // narrow spacer on the other side.
  const hasButtons = Boolean(pressSetting ?? pressFilter);
  const iconColor = color.COLOR_TEXT_400;

  return (
    <HeaderBase>
      <BackButton onPress={pressBack ?? (() => navigation.goBack())} style={styles.square} />
      {activeFilter && <View style={styles.narrow} />}
      <Text
        size={16}
        weight="bold"
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, { color: color.COLOR_TEXT_400 }]}
      >
        {title}
      </Text>
      {!hasButtons && <View style={styles.square} />}
      {pressSetting && (
        <HeaderButton accessibilityLabel={value.setting} onPress={pressSetting} style={[styles.square, styles.centred]}>
          <Icons.Setting width={24} height={24} stroke={iconColor} />
        </HeaderButton>
      )}
      {activeFilter && (
        <HeaderButton accessibilityLabel={value.reset} onPress={resetFilter} style={[styles.narrow, styles.centred]}>
          <Text size={8} numberOfLines={1} style={{ color: iconColor }}>
            {value.reset}
          </Text>
        </HeaderButton>
      )}
      {pressFilter && (
        <HeaderButton accessibilityLabel={value.filter} onPress={pressFilter} style={[styles.square, styles.centred]}>
          {pending ? <LogoLoader size={20} /> : <Icons.Filter width={24} height={24} stroke={iconColor} />}
          {activeFilter && <View style={[styles.dot, { backgroundColor: color.COLOR_RED_PRIMARY }]} />}
        </HeaderButton>
      )}
    </HeaderBase>
  );
};

/**
 * Has to stand above the styles, which read it while the module loads. The narrow width follows
 * from it: a header 60 high gives squares of 60 and narrow ones of 42.
 */
const SIDE = LayoutConstants.HeaderHeight;

const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE },
  narrow: { width: 0.7 * SIDE, height: SIDE },
  centred: { alignItems: 'center' },
  title: { flex: 1, textAlign: 'center' },
  dot: { position: 'absolute', top: 8, left: 8, width: 6, height: 6, borderRadius: 3 },
});
