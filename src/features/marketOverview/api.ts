import { Get } from '@/data/requests/http';
import { readRecord, readRows } from '@/data/requests/readers';
import { normalizeHomeMarketAssets } from '@/features/coins';

import { DominanceListType, getDominanceListRequest } from './lists';
import { readWithin } from './marketSummary';
import { readNetworkFee } from './models';

export const apiGetNetworkFees = async () => {
  const request = getDominanceListRequest(DominanceListType.NetworkFeeType, { limit: 3 });
  const { data } = await Get({ ...request, isPublic: true }).promise;
  return readRows(data, readNetworkFee);
};

type Page = { listType: number; page: number; signal?: AbortSignal };

export const apiGetDominanceList = async ({ listType, page, signal }: Page) => {
  const request = { ...getDominanceListRequest(listType, { page }), isPublic: true, hasPrices: true, signal };
  const { data } = await Get(request).promise;
  return normalizeHomeMarketAssets(data);
};

/** The index from 0 to 100; null when the server has none. */
export const apiGetDominanceAltSeason = async () => {
  const { data } = await Get({ url: '/market/altcoin-season', isPublic: true }).promise;
  return readWithin(readRecord(data).value, 0, 100);
};

export const apiGetDominanceChart = async ({ apiType, range }: { apiType: string; range: string }) => {
  const url = `/market/chart/${apiType === 'dollar' ? 'toman-dollar' : apiType}`;
  const { data, meta } = await Get({ url, query: { range }, isPublic: true }).promise;
  return { data, meta };
};
