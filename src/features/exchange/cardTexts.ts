import type { Language } from '@/core/language/language';
import { formatLocalFee, formatLocalNumber } from '@/core/numbers/localNumber';
import { readList, readNumber } from '@/data/requests/readers';

import type { ExchangeListRow } from './models';

const MISSING = '—';

type ExchangeBadge = 'services' | 'no-kyc';

export const getExchangeBadges = ({ country, service_to_ir }: Partial<ExchangeListRow>) => {
  const badges: ExchangeBadge[] = [];
  if (country === 'IR') badges.push('services');
  if (service_to_ir === true) badges.push('no-kyc');
  return badges;
};

/** "0.1%–0.25%": the different fees, the lowest first. */
export const formatFees = (fees: number[], language: Language) =>
  [...new Set([...fees].sort((a, b) => a - b).map((fee) => formatLocalFee(fee, language)))].join('–') || MISSING;

/** Of the maker and of the taker, in percent. */
export const listExchangeFees = ({ meta }: Partial<ExchangeListRow>) =>
  readList([meta?.maker_fee, meta?.taker_fee], readNumber).filter((fee) => fee >= 0);

export const getExchangeFee = (exchange: Partial<ExchangeListRow>, language: Language) =>
  formatFees(listExchangeFees(exchange), language);

/** The server may send a count as a text, or none. */
export const formatCount = (value: unknown, language: Language) => {
  const count = readNumber(value);
  return count === undefined ? MISSING : formatLocalNumber(count, language);
};
