import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { Text } from '@/ui/text/Text';

type Props = {
  name: string;
  logo?: string;
  /** Under the name, before the badges. */
  kind?: string;
  badges: string[];
  /** The figure at the far end. */
  figure: ReactNode;
  /** The same for a screen reader. */
  spokenFigure: string;
  /** The bottom line. */
  facts: string;
  onPress: () => void;
};

/** The card of an exchange or gold platform in a list. */
export const ProviderCard = ({ name, logo, kind, badges, figure, spokenFigure, facts, onPress }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const row = [styles.row, direction.row];

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${value.home_exchange_review} ${name}`}
      aria-valuetext={listWords([kind, ...badges, spokenFigure, facts], language)}
      onPress={onPress}
      style={({ pressed }) => [styles.card, { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 }]}
    >
      <View style={row}>
        <CoinLogo size={36} logo={logo} coinColor={color.COLOR_SKELETON} />
        <View style={styles.identity}>
          <Text size={14} weight="600" numberOfLines={1} style={[direction.align, { color: color.COLOR_TEXT_500 }]}>
            {name}
          </Text>
          {(kind || badges.length > 0) && (
            <View style={[...row, styles.meta]}>
              {kind && (
                <Text size={10} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
                  {kind}
                </Text>
              )}
              {badges.map((badge) => (
                <Text
                  key={badge}
                  size={10}
                  numberOfLines={1}
                  style={[styles.badge, { color: color.COLOR_PRIMARY, borderColor: `${color.COLOR_PRIMARY}40` }]}
                >
                  {badge}
                </Text>
              ))}
            </View>
          )}
        </View>
        <View style={styles.figure}>{figure}</View>
      </View>
      <View style={[...row, styles.bottom, { borderColor: color.COLOR_BORDER_100 }]}>
        <Text size={12} numberOfLines={2} style={[styles.facts, direction.align, { color: color.COLOR_TEXT_200 }]}>
          {facts}
        </Text>
        <View style={[...row, styles.review]}>
          <Text size={12} weight="500" style={{ color: color.COLOR_PRIMARY }}>
            {value.home_exchange_review}
          </Text>
          <ForwardChevron size={16} color={color.COLOR_PRIMARY} />
        </View>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 14, paddingHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  identity: { flex: 1, gap: 4, paddingVertical: 12 },
  // with large text the badges take a second line
  meta: { flexWrap: 'wrap', rowGap: 4, columnGap: 3 },
  badge: { borderWidth: 1, borderRadius: 6, paddingHorizontal: 4, paddingVertical: 1 },
  figure: { alignItems: 'center', gap: 4 },
  bottom: { minHeight: 38, borderTopWidth: 1 },
  facts: { flex: 1, marginVertical: 8 },
  review: { gap: 2 },
});
