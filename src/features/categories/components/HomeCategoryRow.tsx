/*
 * Draws one pressable category row: pictures, name with the number of coins, and a small bar for
 * the share of coins that rose. The row computes the share once and hands it to BullishShare along
 * with its finished text, so the bar, the visible words and the accessibility label agree. The
 * share may be undefined, and both parts treat that as unknown, not as zero.
 */
import { Pressable, View } from 'react-native';

import { agree } from '@/core/language/agree';
import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber, formatLocalPercent } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { getCategoryBullishPercent } from '../bullishShare';
import type { MarketCategory } from '../models';
import { CategoriesImages } from './CategoriesImages';
import { categoryRowStyles as styles, PICTURES } from './categoryRowStyles';

/** A category, its best coins and how many of its coins rose. */
export const HomeCategoryRow = ({ item, onPress }: { item: MarketCategory; onPress: () => void }) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const name = getLocalizedLabel(item, language);
  const share = getCategoryBullishPercent(item);
  // The test is for undefined and not for a falsy value, because a share of 0 is a real figure
  // that must be formatted, while a missing one reads as a dash.
  const shareText = `${share === undefined ? '—' : formatLocalPercent(share, language)} ${value.bullish}`;
  const assets = `${formatLocalNumber(item.linked_assets, language)} ${agree(item.linked_assets, value.home_categories_assets)}`;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name}, ${shareText}`}
      aria-valuetext={assets}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        direction.row,
        { borderBottomColor: color.COLOR_BORDER_100, opacity: pressed ? 0.65 : 1 },
      ]}
    >
      <CategoriesImages idImages={item.top_performing_assets_ids} contentSize={PICTURES} />
      <View style={styles.identity}>
        <Text weight="500" numberOfLines={2} style={[direction.align, { color: color.COLOR_TEXT_500 }]}>
          {name}
        </Text>
        <Text size={12} style={[direction.align, { color: color.COLOR_TEXT_200 }]}>
          {assets}
        </Text>
      </View>
      <BullishShare share={share} text={shareText} />
    </Pressable>
  );
};

/**
 * The bar is a filled view inside a track. The track takes the falling colour and the fill covers
 * share percent of it in the rising colour: at 70.5 the fill is about 53.6 of the track's 76 wide,
 * and the accessibility value is rounded to 71. An unknown share leaves a neutral track without a
 * fill and reports no value, so it can't be mistaken for 0, which shows the falling colour over
 * the full width.
 */
const BullishShare = ({ share, text }: { share: number | undefined; text: string }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isKnown = share !== undefined;
  return (
    <View style={styles.performance}>
      <Text size={10} numberOfLines={1} style={{ color: color.COLOR_TEXT_200, textAlign: 'left' }}>
        {text}
      </Text>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel={value.bullish}
        accessibilityValue={isKnown ? { min: 0, max: 100, now: Math.round(share), text } : undefined}
        style={[styles.bar, { backgroundColor: isKnown ? color.COLOR_CHART_DOWN : color.COLOR_SURFACE_300 }]}
      >
        {isKnown && <View style={{ width: `${share}%`, height: '100%', backgroundColor: color.COLOR_CHART_UP }} />}
      </View>
    </View>
  );
};
