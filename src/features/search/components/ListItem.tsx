/*
 * Draws a search result as a pressable row with a picture, a title and optional pieces below the
 * title and at the far end, together with a skeleton of the same shape for loading. One flag
 * switches both between a tall row with a large picture and a lower row with a round logo. Both
 * take their height from the same styles, so rows do not jump when results replace skeletons.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Skeleton } from '@/ui/loading/Skeleton';
import { WrittenText } from '@/ui/text/WrittenText';

/**
 * Fixed heights, not grown from the content: 88 leaves about 10 above and below the picture of 68,
 * and 64 leaves about 16 around the logo of 32.
 */
const TEXT_ROW_HEIGHT = 88;
const PLACE_ROW_HEIGHT = 64;

/**
 * Made once outside the components, so that every row of a text hands the same element to
 * RemoteImage. A place hands over undefined instead.
 */
const noPicture = <Icons.EmptyList width={40} height={40} />;

type Props = {
  title: string;
  picture: string;
  /** A round logo in place of the picture of a text. */
  isPlace?: boolean;
  /** The words of `note` and `figure`, for a screen reader. */
  spoken: string;
  /** Below the title. */
  note?: ReactNode;
  /** At the far end. */
  figure?: ReactNode;
  /**
   * Left out where a result leads nowhere: the row still shows, but it is disabled.
   */
  onPress?: () => void;
};

/** A result of the search. */
export const ListItem = ({ title, picture, isPlace = false, spoken, note, figure, onPress }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-valuetext={spoken}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        isPlace ? styles.place : styles.row,
        direction.row,
        { borderColor: color.COLOR_BORDER_100, opacity: pressed ? 0.65 : 1 },
      ]}
    >
      <RemoteImage
        source={picture}
        placeholder={<View />}
        fallbackComponent={isPlace ? undefined : noPicture}
        style={[isPlace ? styles.logo : styles.picture, { backgroundColor: color.COLOR_SURFACE_200 }]}
      />
      <View style={[styles.texts, direction.column]}>
        <WrittenText
          takesItsSide={!isPlace}
          weight="500"
          numberOfLines={isPlace ? 1 : 2}
          style={[styles.title, { color: color.COLOR_TEXT_500 }]}
        >
          {title}
        </WrittenText>
        {note}
      </View>
      {figure}
    </Pressable>
  );
};

export const ListItemSkeleton = ({ isPlace = false }: Pick<Props, 'isPlace'>) => {
  const { color } = useTheme();
  const direction = useDirection();
  // Repeats the sizes of styles.logo and styles.picture. Change them together, or the texts shift
  // sideways when the result arrives.
  const size = isPlace ? 32 : 68;
  return (
    <View style={[isPlace ? styles.place : styles.row, direction.row, { borderColor: color.COLOR_BORDER_100 }]}>
      <Skeleton width={size} height={size} borderRadius={isPlace ? 16 : 6} />
      <View style={[styles.texts, direction.column]}>
        <Skeleton width="70%" height={13} />
        <Skeleton width="40%" height={10} />
      </View>
    </View>
  );
};

/**
 * With flex 1 and minWidth 0 the column of texts may become narrower than its content, so a long
 * title wraps or is cut instead of pushing the figure out of the row.
 */
const styles = StyleSheet.create({
  row: { height: TEXT_ROW_HEIGHT, alignItems: 'center', gap: 12, borderBottomWidth: 1 },
  place: { height: PLACE_ROW_HEIGHT, alignItems: 'center', gap: 10, borderBottomWidth: 1 },
  picture: { width: 68, height: 68, borderRadius: 6 },
  logo: { width: 32, height: 32, borderRadius: 16 },
  texts: { flex: 1, minWidth: 0, gap: 6 },
  title: { width: '100%' },
});
