import type { Numeric } from '@/data/coins/numeric';
import { newImageURL } from '@/data/requests/addresses';
import { readFlag, readId, readList, readNumber, readRecord, readText } from '@/data/requests/readers';
import type { NamedAsset } from '@/ui/navigation/routes';

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    portfolio: PortfoModel;
    portfolioAsset: PortfoCoinModel;
    transaction: TransactionModel;
  }
}

// The servers compute every figure. One that they did not send is undefined.

/** What a portfolio holds of one asset. */
export type PortfoCoinModel = {
  asset_id: number;
  name: string;
  fa_name: string;
  symbol: string;
  logo: string;
  color: string;
  /** The price of one unit. */
  usd?: number;
  toman?: number;
  /** As it was sent: a text may have more decimals than a number can hold. */
  amount?: Numeric;
  total_spent_usd?: number;
  value_usd?: number;
  value_irt?: number;
  pnl_usd?: number;
  pnl_irt?: number;
  pnl_usd_percentage?: number;
  pnl_irt_percentage?: number;
  /** No longer traded. */
  deprecated: boolean;
};

export type PortfoModel = {
  id: string;
  name: string;
  /** When the server told these figures, in milliseconds. */
  valuedAt?: number;
  /** A change has been saved that these figures do not hold yet. */
  isBehind?: boolean;
  value_usd?: number;
  value_irt?: number;
  pnl_usd?: number;
  pnl_irt?: number;
  total_spent_usd?: number;
  assets: PortfoCoinModel[];
};

/** An entry of the list of portfolios. */
export type PortfoListModel = Pick<PortfoModel, 'id' | 'name'>;

export type TransactionType = 'buy' | 'sell';

export type TransactionModel = {
  id: string;
  type: TransactionType;
  /** When the trade took place. */
  time: string;
  /** When it was recorded. */
  created_at: string;
  amount?: Numeric;
  unit_price_usd?: number;
  usd_irt_rate?: number;
  total_price_usd?: number;
  total_price_irt?: number;
};

/** Ids come as numbers or as texts. */
const readIdText = (value: unknown) => (Number.isFinite(value) ? String(value) : readText(value));

const readAmount = (value: unknown) => (readNumber(value) === undefined ? undefined : (value as Numeric));

const readProfit = (value: unknown, speck: number) => {
  const profit = readNumber(value);
  return profit && Math.abs(profit) < speck ? 0 : profit;
};

/**
 * When all that was bought has been sold for as much, sums of decimals leave a speck of money behind, which is no profit: less
 * than a thousand-millionth of the dollars spent, or than one Toman.
 */
const readProfits = (sent: Record<string, unknown>) => ({
  pnl_usd: readProfit(sent.pnl_usd, 1e-9 * (readNumber(sent.total_spent_usd) ?? 0)),
  pnl_irt: readProfit(sent.pnl_irt, 1),
});

/** Undefined for a record without an asset's id. */
export const normalizePortfolioCoin = (source: unknown): PortfoCoinModel | undefined => {
  const sent = readRecord(source);
  const id = readId(sent.asset_id);
  const profits = readProfits(sent);
  return id === undefined
    ? undefined
    : {
        asset_id: id,
        name: readText(sent.name),
        fa_name: readText(sent.fa_name),
        symbol: readText(sent.symbol),
        logo: `${newImageURL}/${id}/64x64.png`,
        color: readText(sent.color),
        usd: readNumber(sent.usd),
        toman: readNumber(sent.toman),
        amount: readAmount(sent.amount),
        total_spent_usd: readNumber(sent.total_spent_usd),
        value_usd: readNumber(sent.value_usd),
        value_irt: readNumber(sent.value_irt),
        ...profits,
        pnl_usd_percentage: profits.pnl_usd === 0 ? 0 : readNumber(sent.pnl_usd_percentage),
        pnl_irt_percentage: profits.pnl_irt === 0 ? 0 : readNumber(sent.pnl_irt_percentage),
        deprecated: readFlag(sent.deprecated) || readFlag(readRecord(sent.asset).deprecated),
      };
};

/** Undefined for a record without an id. */
export const normalizePortfolioEntry = (source: unknown): PortfoListModel | undefined => {
  const sent = readRecord(source);
  const id = readIdText(sent.id);
  return id ? { id, name: readText(sent.name) } : undefined;
};

/** Null for a record without an id: there is no portfolio. */
export const normalizePortfolio = (source: unknown): PortfoModel | null => {
  const entry = normalizePortfolioEntry(source);
  const sent = readRecord(source);
  return entry
    ? {
        ...entry,
        valuedAt: readNumber(sent.valuedAt),
        isBehind: readFlag(sent.isBehind),
        value_usd: readNumber(sent.value_usd),
        value_irt: readNumber(sent.value_irt),
        ...readProfits(sent),
        total_spent_usd: readNumber(sent.total_spent_usd),
        assets: readList(sent.assets, normalizePortfolioCoin),
      }
    : null;
};

/** Undefined for a record without an id. */
export const normalizeTransaction = (source: unknown): TransactionModel | undefined => {
  const sent = readRecord(source);
  const id = readIdText(sent.id);
  return id
    ? {
        id,
        type: sent.type === 'sell' ? 'sell' : 'buy',
        time: readText(sent.time),
        created_at: readText(sent.created_at),
        amount: readAmount(sent.amount),
        unit_price_usd: readNumber(sent.unit_price_usd),
        usd_irt_rate: readNumber(sent.usd_irt_rate),
        total_price_usd: readNumber(sent.total_price_usd),
        total_price_irt: readNumber(sent.total_price_irt),
      }
    : undefined;
};

/** How the form that records a transaction takes an asset. */
export const getPortfolioCoinSimple = ({ asset_id: id, name, fa_name, symbol, logo }: PortfoCoinModel): NamedAsset => ({
  id,
  name,
  fa_name,
  symbol,
  logo,
});
