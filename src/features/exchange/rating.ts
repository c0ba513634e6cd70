import { readNumber, readRecord } from '@/data/requests/readers';
import { clampPercentage } from '@/ui/figures/PercentBar';

export const STARS = [1, 2, 3, 4, 5] as const;
export type Stars = (typeof STARS)[number];
type ByStars = Record<Stars, number>;

/** Numbers that the server sent as something else are NaN. */
export type ExchangeRating = {
  exchange_id: number;
  average_rating: number;
  total_ratings: number;
  rating_distribution: ByStars;
  /** In percent. */
  rating_percentages: ByStars;
  /** The signed-in user's own rating. */
  user_exchange_rate: number | null;
};

const readCount = (value: unknown) => (value === undefined || value === null ? 0 : (readNumber(value) ?? NaN));

/** A list begins with one star or with none, and ends with five. */
const readByStars = (value: unknown): ByStars => {
  const list = Array.isArray(value) && [undefined, ...value.slice(-STARS.length)];
  const sent = readRecord(list ? Object.fromEntries(list.entries()) : value);
  return {
    1: readCount(sent[1]),
    2: readCount(sent[2]),
    3: readCount(sent[3]),
    4: readCount(sent[4]),
    5: readCount(sent[5]),
  };
};

/** The services put the rating in different places, whole or in parts. */
export const readExchangeRating = (exchange: Record<string, unknown>): ExchangeRating => {
  const { rating, rating_summary: summary, ratings } = exchange;
  const sent = readRecord(typeof rating === 'object' && rating ? rating : summary || ratings);
  return {
    exchange_id: readCount(sent.exchange_id ?? exchange.id),
    average_rating: readCount(sent.average_rating),
    total_ratings: readCount(sent.total_ratings),
    rating_distribution: readByStars(sent.rating_distribution || exchange.rating_distribution),
    rating_percentages: readByStars(sent.rating_percentages || exchange.rating_percentages),
    user_exchange_rate: readNumber(sent.user_exchange_rate) ?? null,
  };
};

/** How many of the ratings gave so many stars, in percent. */
export const getStarShare = (rating: ExchangeRating, stars: Stars) => {
  const { rating_percentages: percentages, rating_distribution: counts, total_ratings: total } = rating;
  const counted = STARS.reduce((sum, level) => sum + counts[level], 0);
  // missing percentages are zeros
  const isSent = STARS.some((level) => percentages[level] > 0) && Number.isFinite(percentages[stars]);
  return clampPercentage(isSent ? percentages[stars] : (100 * counts[stars]) / (total || counted));
};
