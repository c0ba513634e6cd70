/*
 * Renders the titled lists inside a summary: bulleted points, and target prices with their mention
 * counts. Both share one title row, and both render nothing for an empty list, so a caller needn't
 * check first. The rest props of each list are exactly the title's props and are handed on in one
 * piece.
 */
import { StyleSheet, View } from 'react-native';

import { agree } from '@/core/language/agree';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Text } from '@/ui/text/Text';

import { getTargetPrice } from '../content';
import type { SummaryTarget } from '../models';

/**
 * One tint colours the icon and the title, and in SummaryPoints the bullets as well.
 */
type TitleProps = { title: string; icon?: Icon; tint: string };

/**
 * The hook is called inside the style expression, which is fine because it runs on each render,
 * before any condition.
 */
const ListTitle = ({ title, icon: Drawing, tint }: TitleProps) => (
  <View style={[styles.row, useDirection().row]}>
    {Drawing && <Drawing width={16} height={16} stroke={tint} />}
    <Text size={13} weight="700" style={{ color: tint }}>
      {title}
    </Text>
  </View>
);

type PointsProps = TitleProps & { points: string[] };

/** What users say for or against something. */
export const SummaryPoints = ({ points, ...title }: PointsProps) => {
  // The hooks stand above the early return, so their order stays the same when an empty list is
  // filled later. Points carry no id and may repeat, which is why their place serves as the key.
  const { color } = useTheme();
  const direction = useDirection();
  if (!points.length) return null;
  return (
    <View style={styles.list}>
      <ListTitle {...title} />
      {points.map((point, place) => (
        <View key={place} style={[styles.row, direction.row]}>
          <View style={[styles.dot, { backgroundColor: title.tint }]} />
          <Text size={12} style={[styles.point, direction.text, { color: color.COLOR_TEXT_300 }]}>
            {point}
          </Text>
        </View>
      ))}
    </View>
  );
};

/**
 * With inToman the currency mark is left to the toman prop of Text; otherwise a "$" is written
 * before the price. The price itself is not converted.
 */
type TargetsProps = TitleProps & { targets: SummaryTarget[]; inToman: boolean };

export const SummaryTargets = ({ targets, inToman, ...title }: TargetsProps) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  // Further down, mentions is compared with undefined and not tested for truth, so a count of 0 is
  // still shown while an unknown count leaves the price alone in its row.
  if (!targets.length) return null;
  return (
    <View style={styles.list}>
      <ListTitle {...title} />
      {targets.map(({ price, mentions }, place) => (
        <View key={place} style={[styles.target, direction.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
          <Text size={13} weight="700" toman={inToman} style={{ color: color.COLOR_TEXT_300 }}>
            {`${inToman ? '' : '$'}${getTargetPrice(price)}`}
          </Text>
          {mentions !== undefined && (
            <Text size={11} style={[direction.text, { color: color.COLOR_TEXT_200 }]}>
              {`${formatLocalNumber(mentions, language)} ${agree(mentions, value.mentions)}`}
            </Text>
          )}
        </View>
      ))}
    </View>
  );
};

/**
 * The margin of 9 centres the 4-high dot on the first text line, which is 22 high: (22 − 4) / 2 =
 * 9.
 */
const styles = StyleSheet.create({
  list: { gap: 6 },
  row: { gap: 8 },
  dot: { width: 4, height: 4, marginTop: 9, borderRadius: 2 },
  point: { flex: 1, lineHeight: 22 },
  target: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    borderRadius: 9,
  },
});
