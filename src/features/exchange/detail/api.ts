import { checkJwtIsExist } from '@/core/utils/account';
import type { Numeric } from '@/data/coins/numeric';
import { Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';

import { ExchangeListRow } from '../models';
import type { Stars } from '../rating';

/** With the user's own rating when somebody is signed in. */
export const apiGetExchangeDetail = async (idOrSlug: Numeric, signal?: AbortSignal) => {
  const url = `/exchanges/${pathSegment(idOrSlug)}`;
  const { data } = await Get({ url, isPublic: !checkJwtIsExist(), priority: RequestPriority.HIGH, signal }).promise;
  const exchange = ExchangeListRow(data);
  if (!exchange) throw new Error('Invalid exchange response');
  return exchange;
};

export const apiRateExchange = (exchangeId: number, rating: Stars) =>
  Post({ url: `/exchanges/${pathSegment(exchangeId)}/rate`, body: { rating } }).promise;
