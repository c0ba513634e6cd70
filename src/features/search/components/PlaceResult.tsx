/*
 * Shows a found exchange or gold platform as a low row with one or two counts at its far end. The
 * counts are first written as lines of text; the same lines are then drawn and joined for the
 * screen reader, so both say the same.
 */
import { View } from 'react-native';

import { agree } from '@/core/language/agree';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import type { SearchPlaceResult } from '../models';
import { ListItem } from './ListItem';

type Props = { result: SearchPlaceResult; onPress: () => void };

/** An exchange or a gold platform that was found. */
export const PlaceResult = ({ result, onPress }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { assets, pairs } = result;
  // An unknown number of assets still takes a line, while an unknown number of pairs takes none.
  // Only undefined counts as unknown here, so 0 pairs are shown as a line.
  const lines = [
    assets === undefined
      ? value.unknown
      : `${writeDigits(assets, language)} ${agree(assets, value.home_categories_assets)}`,
    ...(pairs === undefined ? [] : [`${writeDigits(pairs, language)} ${agree(pairs, value.exchange_pairs_suffix)}`]),
  ];
  return (
    <ListItem
      isPlace
      title={getLocalizedLabel(result, language)}
      picture={result.logo}
      onPress={onPress}
      spoken={listWords(lines, language)}
      figure={
        <View>
          {lines.map((line) => (
            <Text key={line} size={11} numberOfLines={1} style={{ color: color.COLOR_TEXT_300 }}>
              {line}
            </Text>
          ))}
        </View>
      }
    />
  );
};
