/*
 * Draws the logo, the title and the note of a coin's row. The title follows the language, while
 * the text sizes are handed in, so that rows can agree on them.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import { getCoinListTitle } from '../coinList';
import type { ListCoin } from '../models';
import { classicColumns } from './classicColumns';
import type { RowSizes } from './rowSizes';
import { writeNote } from './rowTexts';

/** Which coin a row is about. */
export const CoinIdentity = ({ coin, sizes }: { coin: ListCoin; sizes: RowSizes }) => {
  const { color } = useTheme();
  // In English, and for coins in both languages, this is the trimmed symbol; in Persian, gold and
  // currencies get their Persian name if they have one.
  const title = getCoinListTitle(coin, useTranlator().language);
  // A title that differs from the symbol is taken for Persian and written right to left: طلا for
  // XAU is, BTC is not. The note opts out of font scaling, unlike the title. The logo is half as
  // high as a row.
  return (
    <View style={classicColumns.identity}>
      <CoinLogo size={LayoutConstants.COIN_ITEM_HEIGHT / 2} logo={coin.logo} coinColor={coin.color} />
      <View style={styles.names}>
        <Text
          size={sizes.name}
          weight="500"
          numberOfLines={1}
          style={[classicColumns.first, title !== coin.symbol && styles.persian, { color: color.COLOR_TEXT_500 }]}
        >
          {title}
        </Text>
        <Text
          size={sizes.note}
          weight="400"
          fontScale={false}
          numberOfLines={1}
          style={[classicColumns.second, { color: color.COLOR_TEXT_200 }]}
        >
          {writeNote(coin)}
        </Text>
      </View>
    </View>
  );
};

/**
 * names takes the width that the logo leaves, so a long text is cut off on its one line instead of
 * widening the column.
 */
const styles = StyleSheet.create({
  names: { flex: 1 },
  persian: { writingDirection: 'rtl', textAlign: 'left' },
});
