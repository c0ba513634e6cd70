import type { Numeric } from '@/data/coins/numeric';
import { acceptGone, isNotFound } from '@/data/requests/errors';
import { Delet, Get, Patch, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readRecord, readRows, readText } from '@/data/requests/readers';
import { readChartHistory } from '@/features/charts';

import {
  normalizePortfolio,
  normalizePortfolioCoin,
  normalizePortfolioEntry,
  normalizeTransaction,
  type TransactionType,
} from './models';

export type TransactionBody = {
  type: TransactionType;
  /** In units. */
  amount: Numeric;
  unit_price_usd: number;
  usd_irt_rate: number;
  time: string;
};

type AssetKey = { portfolioId: string; assetId: number };
type TransactionKey = { portfolioId: string; transactionId: string };

const pathOf = (portfolioId: string) => `/portfolio/${pathSegment(portfolioId)}`;
const assetPathOf = ({ portfolioId, assetId }: AssetKey) => `${pathOf(portfolioId)}/assets/${pathSegment(assetId)}`;
const transactionPathOf = ({ portfolioId, transactionId }: TransactionKey) =>
  `${pathOf(portfolioId)}/transactions/${pathSegment(transactionId)}`;

/** The figures hold for now; a stored copy keeps their time. */
const readPortfolio = (data: unknown) => normalizePortfolio({ ...readRecord(data), valuedAt: Date.now() });

/** Fails with status 404 for a user who has none. */
export const apiGetDefaultPortfolio = async () => {
  const options = { url: '/portfolio', query: { is_default: true }, priority: RequestPriority.HIGH };
  return readPortfolio((await Get(options).promise).data);
};

export const apiGetPortfolioList = async (signal?: AbortSignal) => {
  const { data } = await Get({ url: '/portfolio', signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid portfolio list');
  return readRows(data, normalizePortfolioEntry);
};

export const apiGetPortfolioDetail = async (portfolioId: string) =>
  readPortfolio((await Get({ url: pathOf(portfolioId), priority: RequestPriority.HIGH }).promise).data);

/** What the portfolio was worth. */
export const apiGetPortfolioChart = async ({ portfolioId, range }: { portfolioId: string; range: string }) => {
  const options = { url: `${pathOf(portfolioId)}/charts/line`, query: { range }, priority: RequestPriority.HIGH };
  return readChartHistory((await Get(options).promise).data);
};

export const apiGetPortfolioAssetSummary = async (key: AssetKey, signal?: AbortSignal) => {
  const summary = normalizePortfolioCoin((await Get({ url: assetPathOf(key), signal }).promise).data);
  if (!summary) throw new Error('Invalid portfolio asset');
  return summary;
};

const NONE = { data: [] };

/** None of an asset that the portfolio does not know. */
export const apiGetPortfolioTransactions = async (key: AssetKey, signal?: AbortSignal) => {
  const { data } = await Get({ url: `${assetPathOf(key)}/transactions`, signal }).promise.catch((failure: unknown) => {
    if (isNotFound(failure)) return NONE;
    throw failure;
  });
  if (!Array.isArray(data)) throw new Error('Invalid portfolio transactions');
  return readRows(data, normalizeTransaction);
};

/** Null when the reply does not name the new one. */
export const apiCreatePortfolio = async (name: string) =>
  readPortfolio((await Post({ url: '/portfolio', body: { name } }).promise).data);

/** Gives the name that the server has stored. */
export const apiRenamePortfolio = async ({ portfolioId, name }: { portfolioId: string; name: string }) => {
  const { data } = await Patch({ url: pathOf(portfolioId), body: { name } }).promise;
  return readText(readRecord(data).name) || name;
};

export const apiDeletePortfolio = (portfolioId: string) =>
  Delet({ url: pathOf(portfolioId) }).promise.catch(acceptGone);

export const apiCreatePortfolioTransaction = ({ body, ...key }: AssetKey & { body: TransactionBody }) =>
  Post({ url: `${assetPathOf(key)}/transactions`, body }).promise;

export const apiEditPortfolioTransaction = ({ body, ...key }: TransactionKey & { body: TransactionBody }) =>
  Patch({ url: transactionPathOf(key), body }).promise;

export const apiDeletePortfolioTransaction = (key: TransactionKey) =>
  Delet({ url: transactionPathOf(key) }).promise.catch(acceptGone);

export const apiDeletePortfolioAsset = (key: AssetKey) => Delet({ url: assetPathOf(key) }).promise.catch(acceptGone);
