/*
 * Shows found news, an article or an analysis as a row, with the logos of its coins and its age
 * below the title. The age is worked out once per render and serves both the visible note and the
 * screen reader.
 */
import { StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { newImageURL } from '@/data/requests/addresses';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { Text } from '@/ui/text/Text';

import type { SearchTextResult } from '../models';
import { ListItem } from './ListItem';

type Props = { result: SearchTextResult; onPress?: () => void };

/** News, an article or an analysis that was found. */
export const TextResult = ({ result, onPress }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  // A document without a readable date has no createdAt; it is passed on as it is, so getAge has
  // to accept undefined.
  const age = getAge(result.createdAt, language, useNow());
  // The logos need nothing but the coin's id, in the same address pattern that readCoin uses in
  // models.
  return (
    <ListItem
      title={result.title}
      picture={result.imageUrl}
      onPress={onPress}
      spoken={age}
      note={
        <View style={[styles.note, direction.row]}>
          {result.coinIds.map((id) => (
            <CoinLogo key={id} size={18} logo={`${newImageURL}/${id}/64x64.png`} />
          ))}
          <Text size={11} style={{ color: color.COLOR_TEXT_200 }}>
            {age}
          </Text>
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({ note: { alignItems: 'center', gap: 4 } });
