/*
 * Draws one pair of an exchange as a row: logo and names, the price in dollars and in toman, and
 * the volume with its share of the total. The row takes its column layout from the coin feature.
 * For screen readers the same facts are joined into one spoken value, using the texts that are
 * drawn, so a change to the volume or its share reaches both.
 */
import { View } from 'react-native';

import { type Language, useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { createFormatters } from '@/core/numbers/formatters';
import { formatLocalPercent } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { pairColumns, PairPrice, sayPairPrices, volumeWidth } from '@/features/coin';
import { PressableFact } from '@/ui/controls/PressableFact';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import type { ExchangePair } from '../models';

/**
 * Created once for the module, not on every render of every row.
 */
const { usd } = createFormatters({ precision: 'medium' });

/**
 * The order of the words depends on the language: Persian puts the share after `ofTotal`, other
 * languages before it.
 */
const describeShare = (percent: number, ofTotal: string, language: Language) => {
  const share = formatLocalPercent(percent, language);
  return language === 'fa' ? `${ofTotal} ${share}` : `${share} ${ofTotal}`;
};

/** A pair of an exchange. A press leads to where it is traded. */
export const ExchangePairRow = ({ pair }: { pair: ExchangePair }) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  // Goes into `fitSize` below, so the size of the share text takes the user's font setting into
  // account.
  const fontStep = useFontStep();
  const { name, symbols, volume, volumeShare, tradingUrl } = pair;
  // Used three times: for the spoken text, for the drawn share, and with 99.99 to find a size at
  // which a long share still fits the column.
  const describe = (percent: number) => describeShare(percent, value.theTotalVolume, language);
  // A volume of 0 reads as unknown, just like a missing one.
  const volumeText = volume ? usd.toPlainString(volume) : value.unknown;
  // the same in all rows
  const shareSize = fitSize(describe(99.99), volumeWidth, [11, 10, 9], fontStep);
  // Without a trading address the row gets no press handler. The share is drawn and spoken only
  // when both the volume and the share are defined; the checks compare with undefined because a
  // plain truth test would also hide a share of 0, and a bare 0 in the JSX would end up as a text
  // outside `Text`, which React Native rejects.
  return (
    <PressableFact
      accessibilityRole="link"
      accessibilityLabel={`${name} ${symbols}`}
      aria-valuetext={listWords(
        [
          sayPairPrices(pair, value.toman, language),
          `${value.best_vol} ${volumeText}`,
          volume !== undefined && volumeShare !== undefined && describe(volumeShare),
        ],
        language,
      )}
      onPress={tradingUrl ? () => void openUniversalUrl(tradingUrl) : undefined}
      style={({ pressed }) => [
        pairColumns.row,
        { borderBottomColor: color.COLOR_BORDER_100, opacity: pressed ? 0.65 : 1 },
      ]}
    >
      <View style={pairColumns.identity}>
        <CoinLogo size={30} logo={pair.logoUrl} coinColor={color.COLOR_SKELETON} />
        <View style={pairColumns.names}>
          <Text weight="500" numberOfLines={1} style={{ color: color.COLOR_TEXT_500 }}>
            {name}
          </Text>
          <Text size={12} fontScale={false} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
            {symbols}
          </Text>
        </View>
      </View>
      <View style={pairColumns.price}>
        <PairPrice beside="volume" amount={pair.price} currency="usd" isMain />
        <PairPrice beside="volume" amount={pair.priceIrt} currency="toman" isMain={false} />
      </View>
      <View style={pairColumns.volume}>
        <Text
          weight="500"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={{ color: volume ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}
        >
          {volumeText}
        </Text>
        {volume !== undefined && volumeShare !== undefined && (
          <Text size={shareSize} fontScale={false} adjustsFontSizeToFit style={{ color: color.COLOR_TEXT_200 }}>
            {describe(volumeShare)}
          </Text>
        )}
      </View>
    </PressableFact>
  );
};
