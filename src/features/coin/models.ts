import { readNumeric } from '@/data/coins/numeric';
import { readRecord } from '@/data/requests/readers';

/** How many users keep a coin, and their share of all users in percent. */
export type CoinStatistics = { count: number; percent: number };

export const CoinStatistics = (meta: unknown, data: unknown): CoinStatistics => ({
  count: readNumeric(readRecord(meta).count) ?? 0,
  percent: readNumeric(readRecord(data).percent) ?? 0,
});

export type VoteCounts = { bearish: number; bullish: number };

/** Null when the record carries no counts: "nobody knows" is not "nobody voted". */
export const readVoteCounts = (data: unknown): VoteCounts | null => {
  const record = readRecord(data);
  const [bearish, bullish] = [readNumeric(record.bearish), readNumeric(record.bullish)];
  return bearish === null && bullish === null ? null : { bearish: bearish ?? 0, bullish: bullish ?? 0 };
};

export type CoinVotes = VoteCounts & {
  /** The user who was named in the request. */
  user_voted: boolean;
};

export const CoinVotes = (data: unknown): CoinVotes | null => {
  const counts = readVoteCounts(data);
  return counts && { ...counts, user_voted: Boolean(readRecord(data).user_voted) };
};

/** The votes for a chat of the coin's own. */
export type CoinChannelVotes = { total_votes: number; has_voted: boolean };

export const CoinChannelVotes = (data: unknown): CoinChannelVotes | null => {
  const record = readRecord(data);
  const total = readNumeric(record.total_votes);
  if (total === null && record.has_voted === undefined) return null;
  return { total_votes: total ?? 0, has_voted: Boolean(record.has_voted) };
};
