/*
 * Shows a back button, the centred name and, on the right, the coin count beside up to three
 * pictures. While the list is pending, a loader takes the place of count and pictures, but the
 * name is already drawn from `currentWatchlist`. A list without a name gets a general title.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { BackButton } from '@/ui/headers/HeaderButton';
import { LayoutConstants } from '@/ui/layout/constants';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import type { WatchListModel } from '../models';
import { CoinsImagesHorizontal } from './CoinsImagesHorizontal';
import { countAssets } from './countAssets';

/** Beside three pictures. */
const COUNT_WIDTH = 52;

type Props = { pendingWatchlist: boolean; currentWatchlist: WatchListModel };

/** The header of somebody's public list: its name, and how many coins it holds. */
export const UserWatchListHeader = ({ pendingWatchlist, currentWatchlist: list }: Props) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const fontStep = useFontStep();
  const { value, language } = useTranlator();
  // The same text is measured and drawn: `fitSize` receives it with the room it has, the sizes 12,
  // 11 and 10 and the user's font step.
  const count = countAssets(list.items_count, language);
  return (
    <HeaderBase>
      <View style={styles.side}>
        <BackButton onPress={navigation.goBack} style={styles.back} />
      </View>
      <Text
        size={16}
        weight="bold"
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, { color: color.COLOR_TEXT_400 }]}
      >
        {list.name || value.shared_watchlists}
      </Text>
      <View style={[styles.side, styles.end]}>
        {pendingWatchlist ? (
          <LogoLoader size={20} accessibilityLabel={value.loading_text} />
        ) : (
          <>
            <Text
              size={fitSize(count, COUNT_WIDTH, [12, 11, 10], fontStep)}
              numberOfLines={1}
              farsiNum={language === 'fa'}
              style={{ color: color.COLOR_TEXT_300 }}
            >
              {count}
            </Text>
            <CoinsImagesHorizontal images={list.images} size={18} />
          </>
        )}
      </View>
    </HeaderBase>
  );
};

/**
 * Both sides are 110 wide, which keeps the title in the middle of the bar. On the right, three
 * pictures of 18 overlapping by 7 need 3 × 11 + 7 = 40; with the gap of 6 and the padding of 12
 * that leaves the 52 of `COUNT_WIDTH`, so these numbers must change together.
 */
const styles = StyleSheet.create({
  side: { width: 110, flexDirection: 'row', alignItems: 'center' },
  back: { width: LayoutConstants.HeaderHeight, height: LayoutConstants.HeaderHeight },
  title: { flex: 1, textAlign: 'center' },
  end: { height: '100%', justifyContent: 'flex-end', gap: 6, paddingRight: 12 },
});
