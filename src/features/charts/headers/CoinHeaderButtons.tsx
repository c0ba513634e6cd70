import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { getWatchlistCoinIds } from '@/data/coins/watchedCoins';
import { BookmarkSheet, useDefaultWatchlist, useWatchlistActions } from '@/features/watchlist';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';

import type { ChartCoin } from '../models';

type ButtonProps = { label: string; selected?: boolean; onPress: () => void; children: ReactNode };

const RoundButton = ({ label, selected, onPress, children }: ButtonProps) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...selectedState(selected)}
      onPress={onPress}
      hitSlop={{ top: 7, bottom: 7, left: 4, right: 4 }}
      style={({ pressed }) => [
        styles.button,
        {
          borderColor: color.COLOR_BORDER_200,
          backgroundColor: color.COLOR_SURFACE_100,
          opacity: pressed ? 0.6 : 1,
        },
      ]}
    >
      {children}
    </Pressable>
  );
};

/** Bookmarks the coin and opens a new price alarm for it. */
export const CoinHeaderButtons = ({ coin }: { coin: ChartCoin }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const actions = useWatchlistActions();
  const bookmarked = getWatchlistCoinIds(useDefaultWatchlist().data?.data).has(coin.id);
  return (
    <View style={styles.row}>
      <RoundButton
        label={bookmarked ? value.delete_bookmark_btn : value.add_bookmark}
        selected={bookmarked}
        onPress={() => actions.handleOpenModal(coin)}
      >
        <Icons.Stars
          width={18}
          height={18}
          stroke={bookmarked ? color.COLOR_YELLOW_PRIMARY : color.COLOR_TEXT_200}
          fill={bookmarked ? color.COLOR_YELLOW_PRIMARY : color.COLOR_SURFACE_100}
        />
      </RoundButton>
      <RoundButton label={value.add_alarm} onPress={() => void actions.handleSwipeAction(coin, 'alarm')}>
        <Icons.Alarm width={18} height={18} stroke={color.COLOR_TEXT_200} />
      </RoundButton>
      <BookmarkSheet actions={actions} deleteDescription={value.delete_bookmark_default} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { width: 30, height: 30, borderRadius: 15, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
