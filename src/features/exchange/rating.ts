import { readRecord } from '@/data/requests/readers';

type Stars = 1 | 2 | 3 | 4 | 5;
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

const readNumber = (value: unknown) => Number(value ?? 0);

const readByStars = (value: unknown): ByStars => {
  const sent = (value || {}) as Partial<Record<string, unknown>>;
  return {
    1: readNumber(sent[1]),
    2: readNumber(sent[2]),
    3: readNumber(sent[3]),
    4: readNumber(sent[4]),
    5: readNumber(sent[5]),
  };
};

const isObject = (value: unknown) => typeof value === 'object' && value !== null;

/** The services put the rating in different places, whole or in parts. */
export const readExchangeRating = (exchange: Record<string, unknown>): ExchangeRating => {
  const { rating, rating_summary: summary, ratings } = exchange;
  const sent = readRecord(isObject(rating) ? rating : summary || ratings);
  const own = sent.user_exchange_rate ?? null;
  return {
    exchange_id: readNumber(sent.exchange_id ?? exchange.id),
    average_rating: readNumber(sent.average_rating),
    total_ratings: readNumber(sent.total_ratings),
    rating_distribution: readByStars(sent.rating_distribution || exchange.rating_distribution),
    rating_percentages: readByStars(sent.rating_percentages || exchange.rating_percentages),
    user_exchange_rate: own === null ? null : Number(own),
  };
};
