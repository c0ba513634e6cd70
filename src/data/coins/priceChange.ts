import { readNumber, readRecord } from '@/data/requests/readers';

/** "irt" is Toman. */
export type ChangeCurrency = 'usd' | 'irt';

/** A record's change over a period such as "24h", in percent; undefined when nobody sent one, which is not a change of 0. */
export const getPriceChange = (coin: unknown, period: string, currency: ChangeCurrency = 'usd') => {
  const record = readRecord(coin);
  const isToman = currency === 'irt';
  const field = `price_change_percent_${isToman ? 'irt_' : ''}${period}`;
  const change = readNumber(record[field]);
  const sent = record[isToman ? 'available_irt_price_change_fields' : 'available_price_change_fields'];
  if (!Array.isArray(sent) || sent.includes(field)) return change;
  // the last hour in dollars is never listed; it comes with the last day
  const isListedNowhere = field === 'price_change_percent_1h';
  return isListedNowhere && (change || sent.includes('price_change_percent_24h')) ? change : undefined;
};
