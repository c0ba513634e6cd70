import type { Language } from '@/core/language/language';
import { readNumeric } from '@/data/coins/numeric';
import { isId, readRecord } from '@/data/requests/readers';

/** A coin's market on one exchange; texts that the server did not send are empty. */
export type CoinPair = {
  id: number;
  name: string;
  /** In dollars. */
  price?: number;
  /** In Toman. */
  priceIrt?: number;
  buyUrl: string;
  baseSymbol: string;
  quoteSymbol: string;
  exchange: { id?: number; slug: string; name: string; faName: string; logoUrl: string };
};

const readText = (...values: unknown[]) => values.find((value) => typeof value === 'string') ?? '';

const readPrice = (value: unknown) => {
  const price = readNumeric(value);
  return price !== null && price > 0 ? price : undefined;
};

const readWebAddress = (value: unknown) => {
  const address = readText(value).trim();
  return /^https?:\/\//i.test(address) ? address : '';
};

const findWebsite = (exchange: Record<string, unknown>) => {
  const { website } = readRecord(readRecord(exchange.meta).socials);
  return [website].flat().map(readWebAddress).find(Boolean) ?? '';
};

/** Undefined for a record without a usable id. */
export const normalizeCoinPair = (source: unknown): CoinPair | undefined => {
  const sent = readRecord(source);
  const { id } = sent;
  if (!isId(id)) return undefined;
  const market = readRecord(sent.source);
  const exchange = readRecord(market.exchange);
  return {
    id,
    name: readText(sent.name),
    price: readPrice(sent.price),
    priceIrt: readPrice(sent.price_irt),
    buyUrl: readWebAddress(sent.trading_url) || findWebsite(exchange),
    baseSymbol: readText(readRecord(sent.base).symbol),
    quoteSymbol: readText(readRecord(sent.quote).symbol),
    exchange: {
      id: isId(exchange.id) ? exchange.id : undefined,
      slug: readText(exchange.slug),
      name: readText(exchange.name, market.name),
      faName: readText(exchange.fa_name, market.fa_name),
      logoUrl: readText(exchange.logo_url),
    },
  };
};

export const getCoinPairSymbols = ({ baseSymbol, quoteSymbol, name }: CoinPair) =>
  baseSymbol && quoteSymbol ? `${baseSymbol}/${quoteSymbol}` : name;

export const getCoinPairExchangeName = ({ exchange, name }: CoinPair, language: Language) =>
  (language === 'fa' && exchange.faName) || exchange.name || name;
