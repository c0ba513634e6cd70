/*
 * Reads and registers votes for a coin's channel at one address, and passes both answers through
 * the same reader.
 */
import { Get, Post } from '@/data/requests/http';
import { readFlag, readNumber, readRecord } from '@/data/requests/readers';

/** `ownerId` 0: nobody is signed in. */
export type CoinOwner = { coinId: number; ownerId: number };

/** The votes for a chat of the coin's own. */
export type CoinChannelVotes = { total_votes: number; has_voted: boolean };

export const CoinChannelVotes = (data: unknown): CoinChannelVotes | null => {
  const record = readRecord(data);
  const total = readNumber(record.total_votes);
  // One of the two fields is enough: an answer with just `has_voted` counts 0 votes. Null means
  // that neither was there.
  if (total === undefined && record.has_voted === undefined) return null;
  return { total_votes: total ?? 0, has_voted: readFlag(record.has_voted) };
};

const url = '/market/votes/channel';

export const apiGetCoinChannelVotes = async ({ coinId, ownerId }: CoinOwner) => {
  // An owner of 0 becomes undefined, so that 0 is not passed as an id.
  const query = { coin_id: coinId, owner_id: ownerId || undefined };
  const { data } = await Get({ url, query, isPublic: true }).promise;
  return CoinChannelVotes(data);
};

export const apiRegisterCoinChannelVote = async (coinId: number) => {
  const { data } = await Post({ url, body: { coin_id: String(coinId) } }).promise;
  return CoinChannelVotes(data);
};
