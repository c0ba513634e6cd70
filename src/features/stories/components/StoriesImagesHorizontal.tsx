/*
 * Draws a small preview of the story groups as a row of overlapping circles. The list is cut to
 * the first few pictures, a further circle may count the rest, and the dot looks at the whole
 * list. A press is not handled here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Text } from '@/ui/text/Text';

import type { StoryGroup } from '../models';

/**
 * Both the length of the cut list and the position of the counting circle, which follows directly
 * after it.
 */
const SHOWN = 2;

/**
 * `position` is the index in the row, and `size` the outer width with the border.
 */
type CircleProps = { size: number; position: number; tint: string; children: ReactNode };

/** Each circle covers a part of the one before it. */
const Circle = ({ size, position, tint, children }: CircleProps) => {
  const { color } = useTheme();
  const frame = { borderColor: color.COLOR_BORDER_200, backgroundColor: color.PRIMARY_BACKGROUND_COLOR };
  // The first circle has position 0 and so no margin; later ones move left by 0.3 of the size,
  // which is 12 for a size of 40. The disc would then be 36 wide: the border takes 1 on each side
  // and a gap of 1 remains.
  return (
    <View style={[styles.circle, frame, { width: size, height: size, marginLeft: position && -0.3 * size }]}>
      <View style={[styles.disc, { width: size - 4, height: size - 4, backgroundColor: tint }]}>{children}</View>
    </View>
  );
};

/** The first two story groups, how many more there are, and a dot when one of them is new. */
export const StoriesImagesHorizontal = ({ stories, size }: { stories: StoryGroup[]; size: number }) => {
  const { color } = useTheme();
  // Five groups leave 3 and show "+3"; four leave 2, which shows no count. With fewer than two
  // groups it is negative and shows nothing either.
  const more = stories.length - SHOWN;
  return (
    <View style={styles.row}>
      {stories.slice(0, SHOWN).map((group, position) => (
        <Circle key={group.id} size={size} position={position} tint={colorToHexWithOpacity(group.color, 0.3)}>
          <RemoteImage
            source={group.image_url}
            placeholder={<View />}
            style={[styles.picture, { backgroundColor: color.COLOR_SURFACE_200 }]}
          />
        </Circle>
      ))}
      {more > 2 && (
        <Circle size={size} position={SHOWN} tint={color.COLOR_SURFACE_200}>
          <Text size={11} weight={500} fontScale={false} style={[styles.more, { color: color.COLOR_TEXT_300 }]}>
            +{more}
          </Text>
        </Circle>
      )}
      {stories.some((group) => group.has_unseen_story) && (
        <View style={[styles.dot, { backgroundColor: color.COLOR_RED_PRIMARY }]} />
      )}
    </View>
  );
};

/**
 * A radius of 99 keeps the circles round up to a size of 198. The dot is placed against the row
 * and reaches 2 beyond its right edge.
 */
const styles = StyleSheet.create({
  row: { height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  circle: { borderWidth: 1, borderRadius: 99, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 99, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { height: '100%', aspectRatio: 1, borderRadius: 10, opacity: 0.8 },
  more: { lineHeight: 16 },
  dot: { position: 'absolute', top: 10, right: -2, width: 5, height: 5, borderRadius: 3 },
});
