/*
 * Holds the requests behind a coin's page: its details, warnings, statistics and votes. The reads
 * are marked public and turn the answer into a model before returning it, so callers don't see raw
 * data. Registering a vote is the one write; it hands back the plain result of the request.
 */
import { CoinDetailModel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import { Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readList } from '@/data/requests/readers';

import { CoinStatistics, CoinVotes, CoinWarningModel } from './models';

/** `ownerId` 0: nobody is signed in. */
export type CoinOwner = { coinId: number; ownerId: number };

/**
 * Accepts an id or a slug, since either fits the same path. This is the only request here with a
 * high priority.
 */
export const apiGetCoinDetail = async (idOrSlug: Numeric) => {
  const url = `/market/${pathSegment(idOrSlug)}`;
  const { data } = await Get({ url, isPublic: true, hasPrices: true, priority: RequestPriority.HIGH }).promise;
  return CoinDetailModel(data);
};

export const apiGetCoinWarnings = async (slug: string) => {
  const url = `/market/${pathSegment(slug)}/coin/notif`;
  const { data } = await Get({ url, isPublic: true }).promise;
  // An answer that isn't a list fails the request, so it can't pass for a coin without warnings.
  if (!Array.isArray(data)) throw new Error('Invalid coin warnings response');
  return readList(data, CoinWarningModel);
};

/**
 * The model is built from two parts of the answer, with meta as the first argument and data as the
 * second.
 */
const getStatistics = async (coinId: number, place: 'watchlist' | 'portfolio') => {
  const url = `/market/${pathSegment(coinId)}/${place}/statics`;
  const { data, meta } = await Get({ url, isPublic: true }).promise;
  return CoinStatistics(meta, data);
};

export const apiGetCoinWatchlistStatistics = (coinId: number) => getStatistics(coinId, 'watchlist');
export const apiGetCoinPortfolioStatistics = (coinId: number) => getStatistics(coinId, 'portfolio');

export const apiGetCoinVotes = async ({ coinId, ownerId }: CoinOwner) => {
  // An owner of 0 means nobody, so it is turned into undefined and not sent as if it were an id.
  const query = { coin_id: coinId, owner_id: ownerId || undefined };
  const { data } = await Get({ url: '/market/votes', query, isPublic: true }).promise;
  return CoinVotes(data);
};

/**
 * The coin's id goes out as text here, whereas apiGetCoinVotes passes it as the number it is.
 */
export const apiRegisterCoinVote = ({ coinId, isBullish }: { coinId: number; isBullish: boolean }) =>
  Post({ url: '/market/votes', body: { coin_id: String(coinId), is_bullish: isBullish } }).promise;
