/*
 * Fills the page with a picture and a title where there is no watchlist to show, and puts two ways
 * onward below them. One button opens the shared lists, the other starts a new list and goes
 * through AuthButton. The component keeps no state: both presses are handed straight to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AuthButton } from '@/ui/controls/AuthButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { Text } from '@/ui/text/Text';

/**
 * onPress belongs to the button that creates a list, openPublicWatchList to the one for shared
 * lists.
 */
type Props = { title: string; onPress: () => void; openPublicWatchList: () => void };

/** Stands in for the watchlist of somebody who has none. */
export const WatchListCover = ({ title, onPress, openPublicWatchList }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <Icons.WatchlistFirst width={160} height={160} />
        <Text size={15} style={[styles.title, { color: color.COLOR_TEXT_400 }]}>
          {title}
        </Text>
      </View>
      <View style={styles.buttons}>
        <SheetButton
          title={value.shared_watchlists}
          color={color.COLOR_TEXT_400}
          backgroundColor={color.COLOR_SURFACE_200}
          onPress={openPublicWatchList}
          style={styles.button}
        />
        <AuthButton title={value.create_watchlist} icon={Icons.Add} onPress={onPress} style={styles.button} />
      </View>
    </View>
  );
};

/**
 * The picture takes the height that the buttons leave, which keeps them at the bottom. The two
 * buttons share the width evenly: on a page 360 wide, each gets (360 - 40 - 10) / 2 = 155.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 20 },
  title: { textAlign: 'center', lineHeight: 26 },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 20, paddingVertical: 12 },
  // with paddings of their own one of them would be wider
  button: {
    flex: 1,
    width: 'auto',
    height: 50,
    gap: 4,
    paddingHorizontal: 4,
    borderRadius: LayoutConstants.BORDER_RADIUS_BUTTON,
  },
});
