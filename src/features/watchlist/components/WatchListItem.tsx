/*
 * Shows one watchlist as a row of fixed height, with its name above a line of badges and coin
 * images. The same row serves two settings: the user's own lists, with default and public or
 * private labels, and public lists of others, with an age and a like button. A pressable area
 * fills the row beneath the texts, and the views above it let touches through except where the
 * like button stands. The row keeps no state and passes the whole item back on a press.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { Numeric } from '@/data/coins/numeric';
import { selectedState } from '@/platform/selectedState';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import type { WatchListsItemModel } from '../models';
import { CoinsImagesHorizontal } from './CoinsImagesHorizontal';
import { countAssets } from './countAssets';
import { AgeBadge, LabelBadge, LikeBadge } from './WatchListBadges';

type Props = {
  item: WatchListsItemModel;
  /** The user's own list among their others; else somebody's public list. */
  myWatchList?: boolean;
  /** The list in view, marked among the user's own. */
  currentWatchlist?: { watchlist_id: Numeric } | null;
  onPress: (item: WatchListsItemModel) => void;
  /**
   * Without it the like badge of a public list gets no onPress, and so is not announced as a
   * button.
   */
  onLikePress?: (item: WatchListsItemModel) => void;
  /** How far the mark reaches beyond the row's sides. */
  tintBleed?: number;
};

/** The row of a whole watchlist. */
export const WatchListItem = ({
  item,
  myWatchList = false,
  currentWatchlist,
  onPress,
  onLikePress,
  tintBleed = 0,
}: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const isPersian = language === 'fa';
  // Both ids are compared as strings because a Numeric may come as a number or as text: 7 and '7'
  // are the same list. The result can be null or undefined when there is no current list, which is
  // why it goes through Boolean before it reaches selectedState.
  const isCurrent = myWatchList && currentWatchlist && String(item.id) === String(currentWatchlist.watchlist_id);
  // The mark is drawn in one of two ways: as the row's own background when tintBleed is 0, or as a
  // separate rounded view that reaches past the sides. With a bleed of 12 that view starts at -12
  // and ends 12 beyond the row.
  const isTinted = isCurrent && tintBleed > 0;
  // The mark has the colour that badges normally have, so in a marked row they take the other
  // surface colour to remain visible.
  const badgeColor = isCurrent ? color.COLOR_SURFACE_100 : color.COLOR_SURFACE_200;

  // Built once and placed by both branches below: at the end for the user's own lists, at the
  // start for public ones. The count keeps its width while the group may shrink, so a narrow row
  // takes the space from the images.
  const assets = (
    <View style={[styles.line, direction.row, styles.assets]}>
      <Text size={12} weight="bold" farsiNum={isPersian} style={{ flexShrink: 0, color: color.COLOR_TEXT_200 }}>
        {countAssets(item.items_count, language)}
      </Text>
      {item.images.length > 0 && <CoinsImagesHorizontal images={item.images} size={25} />}
    </View>
  );

  // The order of the children matters: the mark comes first, then the pressable area, then the
  // texts, and later ones lie on top. The name is hidden from screen readers because the pressable
  // area already carries it as its label.
  return (
    <View
      style={[
        styles.row,
        { borderColor: color.COLOR_BORDER_100 },
        isCurrent && !isTinted && { backgroundColor: color.COLOR_SURFACE_200 },
      ]}
    >
      {isTinted && (
        <View
          style={[styles.tint, { left: -tintBleed, right: -tintBleed, backgroundColor: color.COLOR_SURFACE_200 }]}
        />
      )}
      {/* under the texts, so that the like button stands beside it and not inside */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={item.name}
        {...selectedState(Boolean(isCurrent))}
        onPress={() => onPress(item)}
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden style={styles.name}>
        <Text
          size={16}
          weight="500"
          numberOfLines={1}
          style={{ color: isCurrent ? color.COLOR_PRIMARY : color.COLOR_TEXT_400, ...direction.align }}
        >
          {item.name}
        </Text>
      </View>
      <View style={[styles.line, direction.row]}>
        {myWatchList ? (
          <>
            {item.is_default && (
              <LabelBadge
                label={value.default}
                textColor={color.COLOR_ON_PRIMARY}
                backgroundColor={color.COLOR_PRIMARY}
              />
            )}
            <LabelBadge
              label={item.is_public ? value.public : value.private}
              textColor={color.COLOR_TEXT_300}
              backgroundColor={badgeColor}
            />
            {item.is_public && <LikeBadge count={item.like_count} backgroundColor={badgeColor} />}
            <View style={styles.space} />
            {assets}
          </>
        ) : (
          <>
            {assets}
            <View style={styles.space} />
            <AgeBadge date={item.created_date} backgroundColor={badgeColor} />
            <LikeBadge
              count={item.like_count}
              isLiked={item.user_liked}
              onPress={onLikePress && (() => onLikePress(item))}
              backgroundColor={badgeColor}
            />
          </>
        )}
      </View>
    </View>
  );
};

/**
 * The height must stay the one that lists reckon with: WatchlistCollectionSheet computes offsets
 * from the same constant. 'box-none' on the line lets the like button take touches while the gaps
 * around it fall through to the row.
 */
const styles = StyleSheet.create({
  row: { height: LayoutConstants.BookmarkItem, justifyContent: 'center', gap: 10, borderBottomWidth: 1 },
  tint: { position: 'absolute', top: 6, bottom: 6, borderRadius: 12, pointerEvents: 'none' },
  name: { pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, pointerEvents: 'box-none' },
  assets: { flexShrink: 1, gap: 10, pointerEvents: 'none' },
  space: { flex: 1, pointerEvents: 'none' },
});
