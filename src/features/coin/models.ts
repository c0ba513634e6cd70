import { readFlag, readId, readNumber, readRecord, readText, readWebAddress } from '@/data/requests/readers';

/** How many users keep a coin, and their share of all users in percent. */
export type CoinStatistics = { count: number; percent: number };

export const CoinStatistics = (meta: unknown, data: unknown): CoinStatistics => ({
  count: readNumber(readRecord(meta).count) ?? 0,
  percent: readNumber(readRecord(data).percent) ?? 0,
});

type VoteCounts = { bearish: number; bullish: number };

/** Null when the record carries no counts: "nobody knows" is not "nobody voted". */
export const readVoteCounts = (data: unknown): VoteCounts | null => {
  const record = readRecord(data);
  const [bearish, bullish] = [readNumber(record.bearish), readNumber(record.bullish)];
  return bearish === undefined && bullish === undefined ? null : { bearish: bearish ?? 0, bullish: bullish ?? 0 };
};

export type CoinVotes = VoteCounts & {
  /** The user who was named in the request. */
  user_voted: boolean;
};

export const CoinVotes = (data: unknown): CoinVotes | null => {
  const counts = readVoteCounts(data);
  return counts && { ...counts, user_voted: readFlag(readRecord(data).user_voted) };
};

/** A banner above a coin's overview. */
export type CoinWarningModel = {
  announce_text: string;
  /** Three comma-separated colour components: "255,170,0". */
  background_color: string;
  /** The coin that a press opens; `id` 0 means none. */
  coin_redirect: { id: number; name: string; symbol: string; fa_name: string };
  /** Address of a vector animation. */
  icon: string;
  banner_destination: string;
};

/** Undefined when there is nothing to say. */
export const CoinWarningModel = (source: unknown): CoinWarningModel | undefined => {
  const sent = readRecord(source);
  const text = readText(sent.announce_text);
  const coin = readRecord(sent.coin_redirect);
  if (!text) return undefined;
  return {
    announce_text: text,
    background_color: readText(sent.background_color),
    coin_redirect: {
      id: readId(coin.id) ?? 0,
      name: readText(coin.name),
      symbol: readText(coin.symbol),
      fa_name: readText(coin.fa_name),
    },
    icon: readText(sent.icon),
    banner_destination: readWebAddress(sent.banner_destination),
  };
};
