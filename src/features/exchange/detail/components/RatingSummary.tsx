import { StyleSheet, View } from 'react-native';

import { agree } from '@/core/language/agree';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { formatLocalNumber, formatLocalPercent } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { formatCount } from '../../cardTexts';
import { type ExchangeRating, getStarShare, STARS } from '../../rating';

type Props = {
  rating: ExchangeRating;
  /** Of the average. */
  fractionDigits: number;
  /** After the average. */
  unit?: string;
};

export const StarMark = ({ isLit, size }: { isLit: boolean; size: number }) => {
  const { color } = useTheme();
  const [fill, stroke] = isLit
    ? [color.COLOR_ORANGE_PRIMARY, color.COLOR_ORANGE_PRIMARY]
    : ['none', color.COLOR_TEXT_200];
  return <Icons.Stars width={size} height={size} fill={fill} stroke={stroke} />;
};

/** What the users think of an exchange: the average, and how many gave how many stars. */
export const RatingSummary = ({ rating, fractionDigits, unit }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const average = rating.average_rating || 0;
  const muted = { color: color.COLOR_TEXT_200 };
  return (
    <>
      <View style={[styles.summary, direction.row]}>
        <ReadAsOne style={[styles.average, direction.row]}>
          <Text size={36} weight="bold" style={{ color: color.COLOR_TEXT_500 }}>
            {formatLocalNumber(average, language, fractionDigits, fractionDigits)}
          </Text>
          {unit && (
            <Text size={11} style={muted}>
              {unit}
            </Text>
          )}
        </ReadAsOne>
        <View style={styles.votes}>
          <View style={[styles.stars, direction.row]}>
            {STARS.map((star) => (
              <StarMark key={star} isLit={star <= Math.round(average)} size={16} />
            ))}
          </View>
          <Text size={11} style={muted}>
            {`${formatCount(rating.total_ratings, language)} ${agree(rating.total_ratings, value.registered_votes)}`}
          </Text>
        </View>
      </View>
      <View style={styles.levels}>
        {STARS.toReversed().map((stars) => (
          <ReadAsOne
            key={stars}
            accessibilityLabel={`${writeDigits(stars, language)}, ${formatLocalPercent(Math.round(getStarShare(rating, stars)), language)}`}
            style={[styles.level, direction.row]}
          >
            <Text size={11} style={[styles.number, muted]}>
              {writeDigits(stars, language)}
            </Text>
            <View style={[styles.track, direction.row, { backgroundColor: color.COLOR_BORDER_200 }]}>
              <View style={{ width: `${getStarShare(rating, stars)}%`, backgroundColor: color.COLOR_ORANGE_PRIMARY }} />
            </View>
          </ReadAsOne>
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  summary: { alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  average: { alignItems: 'baseline', gap: 6 },
  votes: { alignItems: 'center', gap: 4 },
  stars: { gap: 2 },
  levels: { gap: 6 },
  level: { alignItems: 'center', gap: 10 },
  number: { width: 12, textAlign: 'center' },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden' },
});
