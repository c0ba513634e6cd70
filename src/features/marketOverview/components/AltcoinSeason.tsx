import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Stop } from 'react-native-svg';

import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Rect, Svg } from '@/platform/svg';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

import { MISSING } from '../summaryTexts';

/** From Bitcoin's season to that of the other coins. */
const gradient = ['#E07B39', '#EDB27F', '#B8BEF3', '#4C5CF2'];
const scale = [0, 25, 50, 75, 100];
const KNOB = 18;

/** Whether Bitcoin or the other coins lead the market. `index` goes from 0 to 100. */
export const AltcoinSeason = ({ index, loading }: { index: number | null; loading: boolean }) => {
  const { color, theme } = useTheme();
  const { value } = useTranlator();
  const isKnown = index !== null;
  const text = isKnown ? defaultFormatters.number.toPlainString(index) : MISSING;
  const small = { color: color.COLOR_TEXT_200 };
  return (
    <View style={styles.content}>
      <View style={styles.figure}>
        {loading ? (
          <Skeleton width={120} height={36} borderRadius={6} />
        ) : (
          <Text size={31} weight="700" style={{ color: color.COLOR_TEXT_500, writingDirection: 'ltr' }}>
            {text}
            <Text size={21} style={small}>
              {' / 100'}
            </Text>
          </Text>
        )}
      </View>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={value.dominance_season_title}
        accessibilityValue={isKnown ? { min: 0, max: 100, now: Math.round(index), text: `${text}/100` } : { text }}
        style={styles.bar}
      >
        <View style={styles.track}>
          <Svg width="100%" height="100%">
            <Defs>
              <LinearGradient id="altcoinSeason" x1="0" y1="0" x2="1" y2="0">
                {gradient.map((stop, place) => (
                  <Stop key={stop} offset={place / (gradient.length - 1)} stopColor={stop} />
                ))}
              </LinearGradient>
            </Defs>
            <Rect width="100%" height="100%" fill="url(#altcoinSeason)" />
          </Svg>
        </View>
        {isKnown && (
          <View
            style={[
              styles.knob,
              {
                left: `${index}%`,
                backgroundColor: color.COLOR_TEXT_ON,
                borderColor: theme === 'dark' ? color.COLOR_SURFACE_100 : color.COLOR_TEXT_500,
              },
            ]}
          />
        )}
      </View>
      <View aria-hidden style={styles.ends}>
        {scale.map((mark) => (
          <Text key={mark} size={10} style={small}>
            {mark}
          </Text>
        ))}
      </View>
      <View style={styles.ends}>
        <Text size={11} weight="500" style={{ color: color.COLOR_TEXT_300 }}>
          {value.bitcoin_season}
        </Text>
        <Text size={11} weight="500" style={{ color: color.COLOR_TEXT_300 }}>
          {value.altcoin_season}
        </Text>
      </View>
      <Text size={11} style={[small, styles.caption]}>
        {value.dominance_season_description}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { gap: 8 },
  figure: { height: 48, alignItems: 'center', justifyContent: 'center' },
  bar: { height: KNOB, justifyContent: 'center' },
  track: { height: 8, borderRadius: 4, overflow: 'hidden' },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    marginLeft: -KNOB / 2,
    borderRadius: KNOB / 2,
    borderWidth: 4,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  caption: { textAlign: 'center', marginTop: 4 },
});
