/*
 * Draws the plain coin row: rank, identity, prices and change inside one pressable, with a drag
 * handle, a buy button or nothing at its end. A deprecated coin fades and shows a notice in place
 * of its price and change. The spoken text is built apart from the visible cells, from the same
 * coin and period. New props pass through the comparator at the bottom first, which decides
 * whether the row is drawn again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { useTheme } from '@/core/theme/theme';
import { RowButton } from '@/ui/controls/RowButton';
import { Text } from '@/ui/text/Text';

import { getCoinListPriceChange, getSpokenCoinName } from '../coinList';
import { isTomanFirst } from '../currency';
import type { ListCoin, RowGrip } from '../models';
import { BuyButton } from './BuyButton';
import { classicColumns as columns, INSET, RANK_WIDTH } from './classicColumns';
import { CoinChangeCell } from './CoinChangeCell';
import { useRowSizes } from './CoinColumns';
import { CoinIdentity } from './CoinIdentity';
import { CoinPrices } from './CoinPrices';
import { DragHandle } from './DragHandle';
import { fitRank, sayStanding, sayToman, writeChange, writeUsd } from './rowTexts';

type Props = {
  coin: ListCoin;
  timeKey: string;
  onPress: () => void;
  /**
   * Compared by presence alone, so another function in its place does not draw the row again.
   */
  onLongPress?: () => void;
  onPressBuy: () => void;
  hideBuyBtn: boolean;
  /**
   * Takes the place of the buy button. It is compared by identity, so a new grip object draws the
   * row again.
   */
  grip?: RowGrip;
};

const Content = ({ coin, timeKey, onPress, onLongPress, onPressBuy, hideBuyBtn, grip }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const isPersian = language === 'fa';
  const sizes = useRowSizes(coin, { timeKey });
  const isDeprecated = Boolean(coin.deprecated);
  const name = getSpokenCoinName(coin, language);

  // Splits the spoken text in two: `name` joins the coin's name in the label, `rest` opens the
  // value text. `|| undefined` hands a price of 0 or an unreadable one to the writers as missing.
  const getSpoken = () => {
    if (isDeprecated) return { name: value.deprecated };
    const usd = writeUsd(Number(coin.usd) || undefined);
    const toman = sayToman(Number(coin.toman) || undefined, value.toman);
    const change = writeChange(getCoinListPriceChange(coin, timeKey));
    // The same test as in `CoinPrices`, so the price spoken first is also the one on top. With a
    // Toman price of 0 even a Toman-first coin falls through to dollars.
    if (isTomanFirst(coin) && Number(coin.toman)) return { name: `${toman}, ${change}`, rest: usd };
    return { name: `${usd}, ${change}`, rest: isPersian ? toman : undefined };
  };
  const spoken = getSpoken();

  // The order counts: a grip wins even for a deprecated coin, and only then do the reasons against
  // a buy button apply. That button appears in Persian only.
  const renderEnd = () => {
    if (grip) return <DragHandle name={name} grip={grip} />;
    if (hideBuyBtn || isDeprecated || !isPersian) return null;
    return <BuyButton label={`${value.buy} ${name}`} iconSize={16} onPress={onPressBuy} />;
  };

  return (
    <RowButton
      end={renderEnd()}
      inset={INSET}
      accessibilityLabel={`${name}, ${spoken.name}`}
      aria-valuetext={listWords([spoken.rest, ...sayStanding(coin, value)], language)}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[columns.row, styles.halves]}
    >
      <View style={[columns.content, { borderBottomColor: color.COLOR_BORDER_100 }, isDeprecated && styles.deprecated]}>
        <Text
          size={fitRank(coin.rank, RANK_WIDTH)}
          weight="400"
          fontScale={false}
          numberOfLines={1}
          style={[columns.rank, { color: color.COLOR_TEXT_200 }]}
        >
          {/* gold and currencies have none */}
          {coin.rank || ''}
        </Text>
        <CoinIdentity coin={coin} sizes={sizes} />
        {!isDeprecated && (
          <>
            <CoinPrices coin={coin} sizes={sizes} />
            <CoinChangeCell coin={coin} timeKey={timeKey} size={sizes.change} />
          </>
        )}
        <View style={columns.last} />
      </View>
      {isDeprecated && (
        <Text size={12} style={[styles.notice, grip && styles.besideHandle, { color: color.COLOR_TEXT_500 }]}>
          {value.deprecated}
        </Text>
      )}
    </RowButton>
  );
};

/**
 * Compared one by one with `===`, so a tick that brings a new coin object with equal values passes
 * as unchanged. The comparator adds the change of the shown period, so a new figure for another
 * period does not count.
 */
const shownFields = [
  ...(['usd', 'toman', 'id', 'symbol', 'name'] as const),
  ...(['type', 'fa_symbol', 'fa_name', 'logo', 'deprecated'] as const),
];

const shownProps = ['timeKey', 'hideBuyBtn', 'grip'] as const;

/**
 * The body of the plain coin row. Ticks change figures that it does not show; only those that it shows draw it again.
 * Its operations may be left out because they never grow old (`useCoinRowActions`).
 */
export const CoinItemContent = memo(
  Content,
  (former, next) =>
    shownProps.every((prop) => former[prop] === next[prop]) &&
    shownFields.every((field) => former.coin[field] === next.coin[field]) &&
    getCoinListPriceChange(former.coin, former.timeKey) === getCoinListPriceChange(next.coin, next.timeKey) &&
    Boolean(former.onLongPress) === Boolean(next.onLongPress),
);

/**
 * In a deprecated row the faded content and the notice both have `flex: 1`, so they share the
 * width side by side. The opacity lies on the content alone and leaves the notice readable.
 */
const styles = StyleSheet.create({
  halves: { flexDirection: 'row' },
  deprecated: { opacity: 0.3 },
  notice: { flex: 1, alignSelf: 'center', textAlign: 'center' },
  besideHandle: { marginRight: 24 },
});
