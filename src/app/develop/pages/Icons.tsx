/*
 * Shows the entries of the icon set with their names, split into two groups. Pictures listed by
 * hand are drawn at their listed size, and what is left over is drawn as plain icons in the text
 * colour of the theme. One zoom state scales both groups.
 */
import { useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import type { Icon, IconProps } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';

/** Drawings in their own colours, at the sizes at which the screens show them. */
const pictures: { size: number; names: (keyof typeof Icons)[] }[] = [
  {
    size: 40,
    names: ['ShortcutWatchlist', 'ShortcutAlerts', 'ShortcutRoi', 'ShortcutConverter', 'ShortcutMarketOverview'],
  },
  { size: 64, names: ['Market_view', 'Basic', 'Newbie', 'Large', 'Bigbang', 'Testimonials'] },
  { size: 24, names: ['LaughReact', 'HeartReact', 'CryReact', 'HateReact', 'Cup', 'Crown', 'SendButton', 'Share'] },
  {
    size: 160,
    names: [
      ...(['Intro1', 'Ideas', 'Portfolios', 'WatchLight', 'WelcomeIntro', 'Language', 'WelcomeAuth'] as const),
      ...(['WelcomeOtp', 'Signout', 'DeleteAccount', 'Update', 'EmptyCoins', 'EmptyAlert', 'EmptyList'] as const),
      ...(['PortfolioEmpty', 'WatchlistFirst', 'WatchlistAdded', 'CalLight'] as const),
      ...(['TrendTopLight', 'TrendTopDark', 'TrendBottomLight', 'TrendBottomDark'] as const),
    ],
  },
];
/**
 * Widened to strings because Object.entries gives names as plain strings, which a set of the
 * narrower names would not accept in has.
 */
const coloured = new Set<string>(pictures.flatMap(({ names }) => names));
/**
 * Found by exclusion, so a new icon appears here without being listed. One that has its own
 * colours belongs in pictures, or it is drawn at 24 points and given a stroke.
 */
const plain = Object.entries(Icons).filter(([name]) => !coloured.has(name));

/**
 * Width, height and stroke pass through to the drawing untouched. The capital letter in Drawing
 * matters: JSX would take a lowercase name for a built-in element.
 */
const Sample = ({ name, Drawing, ...props }: IconProps & { name: string; Drawing: Icon }) => {
  const { color } = useTheme();
  return (
    <View style={{ alignItems: 'center', minWidth: 74, gap: 4, paddingVertical: 8 }}>
      <Drawing {...props} />
      <Text style={{ color: color.COLOR_TEXT_200, fontSize: 9 }}>{name}</Text>
    </View>
  );
};

/** All drawings with their names. */
export const Page = () => {
  const { color } = useTheme();
  // Switches between 1 and 2, so a 40-point picture becomes 80 and the logo grows from 100 × 30 to
  // 200 × 60.
  const [zoom, setZoom] = useState(1);
  // Each group of pictures uses its size as the key, so two groups may not share one. Pictures get
  // no stroke, which leaves their colours to the drawing.
  return (
    <ScrollView contentContainerStyle={{ padding: 8 }}>
      <Pressable accessibilityRole="button" onPress={() => setZoom(zoom === 1 ? 2 : 1)} style={{ padding: 12 }}>
        <Text style={{ color: color.COLOR_PRIMARY }}>zoom</Text>
      </Pressable>
      {pictures.map(({ size, names }) => (
        <View key={size} style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
          {names.map((name) => (
            <Sample key={name} name={name} Drawing={Icons[name]} width={size * zoom} height={size * zoom} />
          ))}
        </View>
      ))}
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {plain.map(([name, Drawing]) => (
          <Sample
            key={name}
            name={name}
            Drawing={Drawing}
            width={(name === 'Logo' ? 100 : 24) * zoom}
            height={(name === 'Logo' ? 30 : 24) * zoom}
            stroke={color.COLOR_TEXT_400}
          />
        ))}
      </View>
    </ScrollView>
  );
};
