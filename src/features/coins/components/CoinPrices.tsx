/*
 * Stacks a coin's two prices, the leading one animated and the other as plain text under it. Toman
 * leads for a Toman-first coin that has such a price, with dollars below unless they are 0.
 * Otherwise dollars lead, and Toman follows in Persian only.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { defaultFormatters as formatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';
import { Text } from '@/ui/text/Text';

import { isTomanFirst } from '../currency';
import type { ListCoin } from '../models';
import { classicColumns as columns } from './classicColumns';
import type { RowSizes } from './rowSizes';

/** The price column of the plain coin row. */
export const CoinPrices = ({ coin, sizes }: { coin: ListCoin; sizes: RowSizes }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  // A missing price becomes 0, and 0 counts as no price here: a dash for leading dollars, an empty
  // line for Toman below, no line at all for dollars below.
  const usd = Number(coin.usd ?? 0);
  const toman = Number(coin.toman ?? 0);
  // Shared by both branches, so the leading price keeps its key, size and weight whichever
  // currency it is in.
  const price = { identityKey: coin.id, size: sizes.price, weight: '500', initColor: color.COLOR_TEXT_500 } as const;
  const tomanText = toman === 0 ? '' : formatters.toman.toPlainString(toman);
  const second = { size: sizes.otherPrice, weight: '400', numberOfLines: 1 } as const;

  // A Toman price of 0 fails this test, so a Toman-first coin with 0 Toman and 1.2 dollars leads
  // with the dollars. In the dollar branch `formattedValue` is set only for the dash; other values
  // are left to the `usd` template.
  if (toman && isTomanFirst(coin)) {
    return (
      <View style={columns.price}>
        <AnimatedPriceText
          {...price}
          value={toman}
          formattedValue={formatters.number.toPlainString(toman)}
          toman
          farsiNum={language === 'fa'}
          style={[columns.first, styles.figures]}
        />
        {usd !== 0 && (
          <Text {...second} style={[columns.second, styles.figures, { color: color.COLOR_TEXT_200 }]}>
            {formatters.usd.toPlainString(usd)}
          </Text>
        )}
      </View>
    );
  }
  return (
    <View style={columns.price}>
      <AnimatedPriceText
        {...price}
        value={usd}
        formattedValue={usd ? undefined : '—'}
        template="usd"
        style={[columns.first, styles.figures]}
      />
      {language === 'fa' && (
        <Text {...second} toman style={[columns.second, { color: color.COLOR_TEXT_200 }]}>
          {tomanText}
        </Text>
      )}
    </View>
  );
};

/**
 * Digits of equal width keep a ticking price from shifting sideways.
 */
const styles = StyleSheet.create({ figures: { fontVariant: ['tabular-nums'] } });
