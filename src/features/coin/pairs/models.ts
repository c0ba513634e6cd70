import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { isId, readNumber, readRecord, readText, readWebAddress } from '@/data/requests/readers';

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

const readPrice = (value: unknown) => {
  const price = readNumber(value);
  return price !== undefined && price > 0 ? price : undefined;
};

const findWebsite = (exchange: Record<string, unknown>) => {
  const { website } = readRecord(readRecord(exchange.meta).socials);
  return [website].flat().map(readWebAddress).find(Boolean) ?? '';
};

/** Reads a pair's own fields, as stored copies have them. Undefined without a usable id. */
export const readCoinPair = (value: unknown): CoinPair | undefined => {
  const pair = readRecord(value);
  const exchange = readRecord(pair.exchange);
  if (!isId(pair.id)) return undefined;
  return {
    id: pair.id,
    name: readText(pair.name),
    price: readPrice(pair.price),
    priceIrt: readPrice(pair.priceIrt),
    buyUrl: readWebAddress(pair.buyUrl),
    baseSymbol: readText(pair.baseSymbol),
    quoteSymbol: readText(pair.quoteSymbol),
    exchange: {
      id: isId(exchange.id) ? exchange.id : undefined,
      slug: readText(exchange.slug),
      name: readText(exchange.name),
      faName: readText(exchange.faName),
      logoUrl: readText(exchange.logoUrl),
    },
  };
};

export const normalizeCoinPair = (source: unknown) => {
  const { id, name, price, price_irt, trading_url, base, quote, source: market } = readRecord(source);
  const { exchange: place, ...own } = readRecord(market);
  const exchange = readRecord(place);
  return readCoinPair({
    id,
    name,
    price,
    priceIrt: price_irt,
    buyUrl: readWebAddress(trading_url) || findWebsite(exchange),
    baseSymbol: readRecord(base).symbol,
    quoteSymbol: readRecord(quote).symbol,
    exchange: {
      id: exchange.id,
      slug: exchange.slug,
      name: readText(exchange.name) || own.name,
      faName: readText(exchange.fa_name) || own.fa_name,
      logoUrl: exchange.logo_url,
    },
  });
};

export const getCoinPairSymbols = ({ baseSymbol, quoteSymbol, name }: CoinPair) =>
  baseSymbol && quoteSymbol ? `${baseSymbol}/${quoteSymbol}` : name;

export const getCoinPairExchangeName = ({ exchange, name }: CoinPair, language: Language) =>
  getLocalizedLabel({ name: exchange.name, fa_name: exchange.faName }, language) || name;
