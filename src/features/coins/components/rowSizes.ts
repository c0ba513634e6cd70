import type { Language } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { readNumber } from '@/data/requests/readers';
import { fitSize } from '@/ui/text/fitSize';

import { getCoinListPriceChange, getCoinListTitle } from '../coinList';
import { isTomanFirst } from '../currency';
import { getExtraChangePeriod, getHomeMarketAssetName, getHomeMarketChange } from '../homeMarket';
import type { ListCoin } from '../models';
import * as classic from './classicColumns';
import { getMarketGrid } from './marketColumns';
import { writeChange, writeNote, writeToman, writeUsd } from './rowTexts';

/** The designed text sizes of a row's columns. */
export type RowSizes = { name: number; note: number; price: number; otherPrice: number; change: number };

type RowOptions = { kind?: MarketKind; timeKey: string; language: Language; fontStep: number };

/** With its gap. */
const TOMAN_SIGN = 16;

const fitMarketRow = (coin: ListCoin, kind: MarketKind, { timeKey, language, fontStep }: RowOptions): RowSizes => {
  const { nameWidth, priceWidth, changeWidth } = getMarketGrid(kind);
  const usd = { text: writeUsd(readNumber(coin.usd)), width: priceWidth };
  const toman = { text: writeToman(readNumber(coin.toman)), width: priceWidth - TOMAN_SIGN };
  const [price, otherPrice] = isTomanFirst(coin, kind) ? [toman, usd] : [usd, toman];
  const extraPeriod = getExtraChangePeriod(kind, timeKey);
  const fitChange = (period: string) =>
    fitSize(writeChange(getHomeMarketChange(coin, kind, period)), changeWidth, [12, 11, 10, 9], fontStep);
  return {
    name: fitSize(getHomeMarketAssetName(coin, kind, language), nameWidth, [14, 12], fontStep),
    note: 12,
    price: fitSize(price.text, price.width, [14, 13, 12, 11]),
    otherPrice: fitSize(otherPrice.text, otherPrice.width, [11, 10, 9], fontStep),
    change: Math.min(fitChange(timeKey), extraPeriod ? fitChange(extraPeriod) : 12),
  };
};

const fitClassicRow = (coin: ListCoin, { timeKey, language, fontStep }: RowOptions): RowSizes => {
  const { nameWidth, priceWidth, changeWidth } = classic;
  const toman = writeToman(Number(coin.toman ?? 0));
  const besideSign = priceWidth - TOMAN_SIGN;
  return {
    // names that are cut in any size need not be small
    name: fitSize(getCoinListTitle(coin, language), nameWidth, [14, 13, 12, 14], fontStep),
    note: fitSize(writeNote(coin), nameWidth, [12, 11, 10, 12], fontStep),
    price: isTomanFirst(coin) ? fitSize(toman, besideSign, [14, 13, 12, 11]) : 14,
    otherPrice: isTomanFirst(coin) ? 12 : fitSize(toman, besideSign, [12, 11, 10, 9], fontStep),
    change: fitSize(writeChange(getCoinListPriceChange(coin, timeKey)), changeWidth, [12, 11, 10], fontStep),
  };
};

/** The sizes in which a row's own texts fit. */
export const fitRow = (coin: ListCoin, options: RowOptions) =>
  options.kind ? fitMarketRow(coin, options.kind, options) : fitClassicRow(coin, options);

export const takeSmaller = (one: RowSizes, other: RowSizes): RowSizes => ({
  name: Math.min(one.name, other.name),
  note: Math.min(one.note, other.note),
  price: Math.min(one.price, other.price),
  otherPrice: Math.min(one.otherPrice, other.otherPrice),
  change: Math.min(one.change, other.change),
});

/** Those after them seldom have longer texts, and a list that grows keeps its looks. */
const LOOKED_AT = 200;

/** The sizes in which the texts of all rows fit. */
export const fitRows = (coins: ListCoin[], options: RowOptions) =>
  coins
    .slice(0, LOOKED_AT)
    .filter((coin) => !coin.banner_destination && !coin.deprecated)
    .map((coin) => fitRow(coin, options))
    .reduce(takeSmaller, { name: 14, note: 12, price: 14, otherPrice: 12, change: 12 });
