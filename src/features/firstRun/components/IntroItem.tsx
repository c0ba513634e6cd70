/*
 * Draws one full-width page of a swiped list and ties its picture to the list's scroll offset. The
 * offset arrives as a shared value and is read inside an animated style, so the picture follows
 * the finger without React rendering the page again. The words are looked up in the translation
 * table under the keys that the page entry holds. React state reaches the page only through
 * `isCurrent`, which hides the pages out of view from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { heightPercentageToDP, LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import type { IntroPage } from '../introPages';

type Props = {
  page: IntroPage;
  /** How many pages this one lies from the left. */
  index: number;
  scrollX: SharedValue<number>;
  isCurrent: boolean;
};

/** One page of the introduction: a picture over a few words. */
export const IntroItem = ({ page, index, scrollX, isCurrent }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const reduceMotion = useReducedMotion();
  const Picture = Icons[page.picture];

  // a swipe moves the picture less than the words, and shrinks it on its way out
  const depth = useAnimatedStyle(() => {
    // Signed distance from the view in page widths: at a width of 400 and an offset of 600, page 1
    // gets 0.5 and page 2 gets -0.5. Under reduced motion it stays 0, which leaves the picture
    // opaque, unshifted and at full size.
    const away = reduceMotion ? 0 : scrollX.get() / LayoutConstants.WIDTH - index;
    const distance = Math.min(1, Math.abs(away));
    return {
      opacity: 1 - distance,
      transform: [
        { translateX: away * LayoutConstants.WIDTH * 0.3 },
        { scale: interpolate(distance, [0, 1], [1, 0.8]) },
      ],
    };
  });

  return (
    <View aria-hidden={!isCurrent} style={styles.page}>
      <View style={styles.upper}>
        <Animated.View style={[styles.picture, depth]}>
          <Picture width="100%" height="100%" />
        </Animated.View>
      </View>
      <View style={styles.lower}>
        <Text accessibilityRole="header" weight={500} size={18} style={[styles.words, { color: color.COLOR_TEXT_400 }]}>
          {value[page.title]}
        </Text>
        <Text
          size={16}
          textBreakStrategy="balanced"
          style={[styles.words, styles.description, { color: color.COLOR_TEXT_300 }]}
        >
          {value[page.description]}
        </Text>
      </View>
    </View>
  );
};

// on a low screen the words need more than their half
const isLow = heightPercentageToDP(100) < 700;
/**
 * Used both as the padding above the words and as the space between title and description. It is
 * worked out once, when the module loads.
 */
const gap = isLow ? 18 : 30;

const styles = StyleSheet.create({
  page: { width: LayoutConstants.WIDTH, height: '100%', alignItems: 'center' },
  upper: { flex: 1, justifyContent: 'flex-end' },
  picture: { height: 160, aspectRatio: 1, flexShrink: 1 },
  lower: { width: '80%', minHeight: isLow ? '62%' : '50%', paddingTop: gap, paddingBottom: 12, gap },
  words: { textAlign: 'center' },
  description: { lineHeight: 25 },
});
