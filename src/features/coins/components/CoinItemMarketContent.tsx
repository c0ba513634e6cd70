/*
 * Draws one row of the market table for a crypto, gold or fiat asset. The kind picks the grid, the
 * name and the line under it; the kind and period together pick the change columns. Where there is
 * an extra period, a second change column stands in place of the buy button. The prices are read
 * once and feed both the cells and the spoken text, so both put the same currency first.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { createFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { readNumber } from '@/data/requests/readers';
import { RowButton } from '@/ui/controls/RowButton';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { isTomanFirst } from '../currency';
import { getExtraChangePeriod, getHomeMarketAssetName, getHomeMarketChange } from '../homeMarket';
import type { ListCoin } from '../models';
import { BuyButton } from './BuyButton';
import { useRowSizes } from './CoinColumns';
import { MarketChange } from './MarketChange';
import { getMarketGrid, getNameLines, INSET, marketColumns } from './marketColumns';
import { MarketPrices } from './MarketPrices';
import { fitRank, sayStanding, sayToman, writeChange, writeUsd } from './rowTexts';

type Props = {
  coin: ListCoin;
  kind: MarketKind;
  /** Position in the list, the rank of an asset without one. */
  index: number;
  /**
   * The period of the first change column, '24h' when left out. Together with the kind it also
   * decides whether there is a second one.
   */
  timeKey?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  onPressBuy?: () => void;
  /** The button's column stays. */
  hideBuyBtn?: boolean;
  /**
   * Fades the whole row to 0.3 and stops presses on the row and on its buy button.
   */
  disabled?: boolean;
};

/**
 * Made once for all rows, not on each draw. The language is fixed, so market caps are written the
 * same way whatever language the app is in.
 */
const { usd: capFormatter } = createFormatters({ language: 'en', precision: 'medium' });

/** A row of the market table. */
export const CoinItemMarketContent = ({
  coin,
  kind,
  index,
  timeKey = '24h',
  onPress,
  onLongPress,
  onPressBuy,
  hideBuyBtn = false,
  disabled = false,
}: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const fontStep = useFontStep();
  const name = getHomeMarketAssetName(coin, kind, language);
  const sizes = useRowSizes(coin, { kind, timeKey });
  // The user's font step goes into the measurement, so larger text wraps sooner. A gold name 1.5
  // times as long as its column gets two lines, as the limit is 2 × 0.85 = 1.7; one of 1.8 times
  // gets three. Crypto names keep to one line.
  const lines = getNameLines(name, kind, sizes.name, fontStep);
  const isCrypto = kind === 'crypto';
  // Such a name is written right to left but set against the left edge, beside the logo, as the
  // columns keep their order in both languages.
  const isPersianName = !isCrypto && language === 'fa';
  const marketCap = readNumber(coin.market_cap);
  // Only an unreadable cap becomes a dash; a cap of 0 is still written as a figure. Only crypto
  // rows show it, the others show their symbol there.
  const marketCapText = marketCap === undefined ? '—' : capFormatter.toPlainString(marketCap);
  // A missing, zero or unreadable rank gives way to the position counted from 1: index 4 shows 5.
  const rank = Number(coin.rank) || index + 1;
  // `HomeMarketTableHeader` asks the same function for its titles. Give both the same kind and
  // period, or the last title will not match the column under it.
  const extraPeriod = getExtraChangePeriod(kind, timeKey);
  const columns = getMarketGrid(kind);
  // Orders the price cell, the label and the value text alike, so what is seen and what is spoken
  // cannot disagree.
  const isUsdFirst = !isTomanFirst(coin, kind);
  const usd = readNumber(coin.usd);
  const toman = readNumber(coin.toman);
  const change = getHomeMarketChange(coin, kind, timeKey);
  const extraChange = extraPeriod ? getHomeMarketChange(coin, kind, extraPeriod) : undefined;
  const usdText = writeUsd(usd);
  const tomanText = sayToman(toman, value.toman);
  // Spoken in the value text, after the label. With dollars first the label holds name, dollars
  // and change; the value text then starts with Toman, followed by the extra period's change, if
  // there is one, and the coin's standing.
  const otherPrice = isUsdFirst ? tomanText : usdText;

  return (
    <RowButton
      end={
        !extraPeriod &&
        !hideBuyBtn && (
          <BuyButton label={`${value.buy} ${name}`} iconSize={20} disabled={disabled} onPress={onPressBuy} />
        )
      }
      inset={INSET}
      accessibilityLabel={`${name}, ${isUsdFirst ? usdText : tomanText}, ${writeChange(change)}`}
      aria-valuetext={listWords(
        [otherPrice, extraPeriod && `${extraPeriod} ${writeChange(extraChange)}`, ...sayStanding(coin, value)],
        language,
      )}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[marketColumns.row, { borderBottomColor: color.COLOR_BORDER_100, opacity: disabled ? 0.3 : 1 }]}
    >
      <View style={columns.identity}>
        <Text
          size={fitRank(rank, columns.rankWidth)}
          fontScale={false}
          numberOfLines={1}
          style={[columns.rank, { color: color.COLOR_TEXT_200 }]}
        >
          {rank}
        </Text>
        <CoinLogo size={32} logo={coin.logo} coinColor={coin.color} />
        <View style={marketColumns.names}>
          <Text
            size={lines.size}
            weight="500"
            numberOfLines={lines.count}
            style={[lines.name, isPersianName && styles.persian, { color: color.COLOR_TEXT_500 }]}
          >
            {name}
          </Text>
          <Text size={sizes.note} numberOfLines={1} style={[lines.note, { color: color.COLOR_TEXT_200 }]}>
            {isCrypto ? marketCapText : coin.symbol}
          </Text>
        </View>
      </View>
      <MarketPrices
        usd={usd}
        toman={toman}
        identityKey={`${kind}-${coin.id}`}
        isUsdFirst={isUsdFirst}
        sizes={sizes}
        style={columns.price}
      />
      <MarketChange change={change} size={sizes.change} style={columns.change} />
      {extraPeriod ? (
        <MarketChange change={extraChange} size={sizes.change} style={columns.change} />
      ) : (
        <View style={columns.buy} />
      )}
    </RowButton>
  );
};

const styles = StyleSheet.create({ persian: { writingDirection: 'rtl', textAlign: 'left' } });
