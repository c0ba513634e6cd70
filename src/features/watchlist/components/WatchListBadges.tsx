/*
 * Draws the small pills that stand in a watchlist's row: a plain label, the age of a date and the
 * number of likes. The three share one rounded frame, which takes its background from the caller,
 * so a row that is marked can hand its badges another colour. The frame lets touches through, so a
 * press on a badge reaches what lies beneath or around it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useTranlator } from '@/core/language/language';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

type BadgeProps = { backgroundColor: string; children: ReactNode };

const Badge = ({ backgroundColor, children }: BadgeProps) => (
  <View style={[styles.badge, { backgroundColor }]}>{children}</View>
);

type LabelProps = { label: string; textColor: string; backgroundColor: string };

export const LabelBadge = ({ label, textColor, backgroundColor }: LabelProps) => (
  <Badge backgroundColor={backgroundColor}>
    <Text size={11} style={{ color: textColor }}>
      {label}
    </Text>
  </Badge>
);

/**
 * The age is reckoned against useNow() at render. When getAge gives nothing, the badge is left out
 * altogether, so no clock stands without a text; the hooks above that return must run in either
 * case.
 */
export const AgeBadge = ({ date, backgroundColor }: { date: string; backgroundColor: string }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const age = getAge(date, language, useNow());
  if (!age) return null;
  return (
    <Badge backgroundColor={backgroundColor}>
      <Icons.Clock width={16} height={16} stroke={color.COLOR_TEXT_400} />
      <Text size={11} style={{ color: color.COLOR_TEXT_400 }}>
        {age}
      </Text>
    </Badge>
  );
};

/**
 * Made once for the module and fixed to 'en', so the count is written the same way in both
 * languages; only the spoken word before it changes.
 */
const likes = getNumberFormatter({ language: 'en', template: 'number', precision: 'medium' });
const likeWords = { fa: 'پسندیدن', en: 'Like' };

type LikeProps = {
  count: number;
  /** Missing on the user's own lists, which only show the count. */
  isLiked?: boolean;
  onPress?: () => void;
  backgroundColor: string;
};

/** A press on it never opens the list. */
export const LikeBadge = ({ count, isLiked, onPress, backgroundColor }: LikeProps) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  // Three states give three colours: undefined takes COLOR_TEXT_300, false takes COLOR_TEXT_400
  // and true takes COLOR_PRIMARY, which also fills the icon.
  const rest = isLiked === undefined ? color.COLOR_TEXT_300 : color.COLOR_TEXT_400;
  const tint = isLiked ? color.COLOR_PRIMARY : rest;
  const text = likes.toPlainString(count);
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityLabel={`${likeWords[language]}, ${text}`}
      {...selectedState(isLiked)}
      hitSlop={10}
      onPress={onPress}
    >
      <Badge backgroundColor={backgroundColor}>
        <Icons.Like width={16} height={16} stroke={tint} fill={isLiked ? color.COLOR_PRIMARY : undefined} />
        <Text size={11} style={{ color: tint }}>
          {text}
        </Text>
      </Badge>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 26,
    paddingHorizontal: 8,
    borderRadius: 8,
    pointerEvents: 'none',
  },
});
