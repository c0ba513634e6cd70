/*
 * Fetches a page of the market list and turns the reply into coin records. Cancelled and malformed
 * replies throw, so that a caller cannot take them for an empty list.
 */
import { readCoins } from '@/data/coins/coin';
import { Get } from '@/data/requests/http';
import { requireUsable } from '@/data/requests/readers';

type MarketCoinsOptions = {
  page: number;
  /** "rank_asc" */
  sort?: string;
  tag?: string;
  /** "coin", "commodity", "fiat" or "all" */
  type?: string;
  search?: string;
  signal?: AbortSignal;
};

/** Sizes of the market that the server takes as flags. */
const tagFlags: Record<string, object> = { 'top-100': { top100: true }, 'top-200': { top200: true } };

export const apiGetMarketCoins = async ({ page, sort, tag, type, search, signal }: MarketCoinsOptions) => {
  // Unset and empty options stay out of the query. The tag 'top-100' becomes top100: true, while
  // one without an entry in tagFlags goes out as tag unchanged.
  const query = {
    page,
    ...(tag && (tagFlags[tag] ?? { tag })),
    ...(sort && { sort }),
    ...(type && { type }),
    ...(search && { search }),
  };
  const reply = await Get({ url: '/market', query, isPublic: true, hasPrices: true, signal }).promise;
  // A cancelled request can resolve with a cancelled key instead of rejecting, so this has to come
  // before data is read.
  if (signal?.aborted || 'cancelled' in reply) throw new Error('Market request cancelled');
  if (!Array.isArray(reply.data)) throw new Error('Invalid market response');
  return requireUsable(reply.data, readCoins(reply.data));
};
