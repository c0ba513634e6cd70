import { findMisread } from '@/data/testing/spoilt';

import { ExchangeDetailModel } from './models';
import { getStarShare } from './rating';

const none = { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 };

it.each([
  ['no rating at all', { id: 7 }, { exchange_id: 7, average_rating: 0, user_exchange_rate: null }],
  ['a plain number', { id: 7, rating: 4.2 }, { exchange_id: 7, average_rating: 0, rating_distribution: none }],
  [
    'the parts beside the rating',
    { rating: { average_rating: '4.5', total_ratings: '12' }, rating_distribution: { 5: '10', 4: 2 } },
    { average_rating: 4.5, total_ratings: 12, rating_distribution: { ...none, 5: 10, 4: 2 } },
  ],
  [
    'counts in a list',
    { rating: { rating_distribution: [1, 2, 3, 4, '5'] }, rating_percentages: [0, 10, 20, 30, 0, 40] },
    {
      rating_distribution: { 1: 1, 2: 2, 3: 3, 4: 4, 5: 5 },
      rating_percentages: { 1: 10, 2: 20, 3: 30, 4: 0, 5: 40 },
    },
  ],
  [
    'a summary',
    { rating_summary: { total_ratings: 'n/a', user_exchange_rate: 0 } },
    { total_ratings: NaN, user_exchange_rate: 0 },
  ],
])('reads %s', (_what, source, rating) => {
  expect(ExchangeDetailModel(source).rating).toMatchObject(rating);
});

it.each([
  ['the percentage, when they are sent', { total_ratings: 10 }, { 5: 5 }, { 5: 40 }, 40],
  ['the share of all ratings, when they are not', { total_ratings: 10 }, { 5: 5 }, undefined, 50],
  ['the share of those counted, without a total', {}, { 5: 3, 1: 1 }, undefined, 75],
  ['no more than the whole', { total_ratings: 2 }, { 5: 5 }, { 5: 140 }, 100],
  ['nothing without ratings', {}, undefined, undefined, 0],
])('draws %s', (_what, rating, rating_distribution, rating_percentages, share) => {
  const exchange = ExchangeDetailModel({ id: 7, rating, rating_distribution, rating_percentages });
  expect(getStarShare(exchange.rating, 5)).toBe(share);
});

it('takes over nothing of a wrong kind', () => {
  const stars = { 1: 0, 2: 1, 3: 2, 4: 3, 5: 4 };
  const sent = {
    id: 7,
    name: 'Exchange',
    asset_count: 350,
    meta: { maker_fee: 0.1, team_size: '50-100', socials: { website: ['https://exchange.test'] } },
    sources: [{ slug: 'exchange-spot', name: 'Spot', deprecated: false }],
    benefits: [{ name: 'Fast', fa_name: 'سریع', display_name: 'Fast' }],
    type: ['spot'],
    service_to_ir: true,
    rating: { exchange_id: 7, average_rating: 4.5, rating_distribution: stars, rating_percentages: stars },
  };
  expect(ExchangeDetailModel(sent)).toMatchObject(sent);
  expect(findMisread(ExchangeDetailModel, sent)).toEqual([]);
});
