/*
 * Checks which record a page shows while its own is on the way, and that a rating is not carried
 * over from the exchange in view.
 */
import { ExchangeDetailModel } from '../models';
import { getDisplayedExchange } from './useDisplayedExchange';

const none = ExchangeDetailModel();
const avand = ExchangeDetailModel({ id: 79, slug: 'avand' });
const nilgoon = ExchangeDetailModel({ id: 20, slug: 'nilgoon' });

// The id is given once as a number and once as text, since an id taken from a link is text.
test.each([
  ['its own record', { idOrSlug: 79, fetched: avand, current: nilgoon }, avand],
  ['the exchange in view, known by its id', { idOrSlug: '79', current: avand }, avand],
  ['the exchange in view, known by its slug', { idOrSlug: 'avand', current: avand }, avand],
  ['no other exchange', { idOrSlug: 79, current: nilgoon }, none],
])('shows %s', (_what, sources, shown) => {
  expect(getDisplayedExchange(sources)).toEqual(shown);
});

test("keeps the former user's rating to itself", () => {
  const rated = ExchangeDetailModel({ id: 79, rating: { user_exchange_rate: 4 } });
  expect(getDisplayedExchange({ idOrSlug: 79, current: rated }).rating.user_exchange_rate).toBeNull();
});
