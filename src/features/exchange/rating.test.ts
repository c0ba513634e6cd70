import { ExchangeDetailModel } from './models';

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
    'a summary',
    { rating_summary: { total_ratings: 'n/a', user_exchange_rate: 0 } },
    { total_ratings: NaN, user_exchange_rate: 0 },
  ],
])('reads %s', (_what, source, rating) => {
  expect(ExchangeDetailModel(source).rating).toMatchObject(rating);
});
