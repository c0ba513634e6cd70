import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import type { WatchListModel } from '../models';
import { useWatchlistPeriod } from '../period';
import { CoinsImagesHorizontal } from './CoinsImagesHorizontal';
import { countAssets } from './countAssets';
import { LikeBadge } from './WatchListBadges';
import { WatchlistFigures } from './WatchlistFigures';

type Props = {
  currentWatchlist: WatchListModel;
  /** Opens the lists of the same owner. */
  onPressName: () => void;
  onPressPeriod: () => void;
  /** On the user's own list. */
  openPublicWatchList?: () => void;
  /** On somebody else's list. */
  publicActions?: { like: () => void; copy: () => void };
};

/** A watchlist's name, its figures and what can be done with it. */
export const WatchlistTopHeader = ({
  currentWatchlist: list,
  onPressName,
  onPressPeriod,
  openPublicWatchList,
  publicActions,
}: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const period = useWatchlistPeriod();
  const name = (publicActions && list.owner?.display_name) || list.name || '-';

  return (
    <View style={styles.header}>
      <View style={[styles.bar, direction.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
        {/* under the texts, so that the like button stands beside it and not inside */}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={name}
          onPress={onPressName}
          style={({ pressed }) => [
            StyleSheet.absoluteFill,
            styles.press,
            pressed && { backgroundColor: color.COLOR_SURFACE_300 },
          ]}
        />
        <View aria-hidden style={[styles.name, direction.row]}>
          <Text weight="bold" numberOfLines={1} style={{ flexShrink: 1, color: color.COLOR_TEXT_500 }}>
            {name}
          </Text>
          <Icons.Down width={16} height={16} stroke={color.COLOR_TEXT_300} />
        </View>
        <View style={styles.space} />
        {publicActions ? (
          <LikeBadge
            count={list.like_count}
            isLiked={list.user_liked}
            onPress={publicActions.like}
            backgroundColor={color.COLOR_SURFACE_100}
          />
        ) : (
          <View style={[styles.assets, direction.row]}>
            <Text size={12} farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_200 }}>
              {countAssets(list.items_count, language)}
            </Text>
            <CoinsImagesHorizontal images={list.images} size={20} />
          </View>
        )}
      </View>
      <WatchlistFigures watchlist={list} period={period} />
      <View style={[styles.buttons, direction.row]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${value.coinchange}: ${period}`}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={onPressPeriod}
          style={({ pressed }) => [
            styles.button,
            styles.period,
            { ...direction.row, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 },
          ]}
        >
          <Text size={12} style={{ color: color.COLOR_TEXT_400 }}>{`${period} %`}</Text>
          <Icons.Down width={16} height={16} stroke={color.COLOR_TEXT_300} />
        </Pressable>
        <Pressable
          accessibilityRole="button"
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={publicActions?.copy ?? openPublicWatchList}
          style={({ pressed }) => [styles.button, direction.row, { opacity: pressed ? 0.65 : 1 }]}
        >
          {publicActions && <Icons.Copy width={16} height={16} stroke={color.COLOR_PRIMARY} />}
          <Text size={13} weight="500" style={{ color: color.COLOR_PRIMARY }}>
            {publicActions ? value.copy_watchlists : value.shared_watchlists}
          </Text>
          {!publicActions && <ForwardChevron size={16} color={color.COLOR_PRIMARY} />}
        </Pressable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    height: LayoutConstants.WATCHLIST_TOP_HEADER_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  bar: { height: 40, alignItems: 'center', gap: 6, paddingHorizontal: 12, borderRadius: 10 },
  press: { borderRadius: 10 },
  name: { flexShrink: 1, alignItems: 'center', gap: 6, pointerEvents: 'none' },
  space: { flex: 1, pointerEvents: 'none' },
  assets: { alignItems: 'center', gap: 10, pointerEvents: 'none' },
  buttons: { justifyContent: 'space-between' },
  button: { height: 32, alignItems: 'center', gap: 6 },
  period: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 8 },
});
