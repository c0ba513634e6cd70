import { readNumber } from '@/data/requests/readers';

const startedAt = Date.now() - performance.now();

/** What the clock said last: lists read thousands of rows, and asking it takes longer than reading one of their fields. */
let latest = 0;

/** The time in ms by which prices are put in order: nobody can set it back while the app runs. */
export const getPriceTime = () => {
  latest = Math.floor(startedAt + performance.now());
  return latest;
};

/**
 * When the prices of a record were new. The record keeps that time wherever it is copied or stored to; one without it is
 * new now. A time to come counts as none: the clock has been set back since.
 */
export const readPricedAt = (sent: Record<string, unknown>) => {
  const known = readNumber(sent.pricedAt) ?? getPriceTime();
  return known <= latest || known <= getPriceTime() ? known : 0;
};

/** Notes the time in each record of a reply that tells a price; none of them holds another one. */
export const datePrices = (reply: unknown, pricedAt: number) => {
  if (typeof reply !== 'object' || !reply) return;
  if ('toman' in reply || 'price_irt' in reply) Object.assign(reply, { pricedAt });
  else for (const part of Object.values(reply)) datePrices(part, pricedAt);
};
