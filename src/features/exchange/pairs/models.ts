import { readKey, readNumber, readRecord, readText, readWebAddress } from '@/data/requests/readers';

/** What can be traded on an exchange; texts that the server did not send are empty. */
export type ExchangePair = {
  id: number | string;
  name: string;
  /** "BTC/USDT" */
  symbols: string;
  logoUrl: string;
  /** In dollars. */
  price?: number;
  /** In Toman. */
  priceIrt?: number;
  /** In dollars. */
  volume?: number;
  /** Of the exchange's volume, in percent. */
  volumeShare?: number;
  tradingUrl: string;
};

const readAmount = (value: unknown) => {
  const amount = readNumber(value);
  return amount !== undefined && amount > 0 ? amount : undefined;
};

/** Undefined for a record without an id. */
export const ExchangePair = (source: unknown): ExchangePair | undefined => {
  const sent = readRecord(source);
  const id = readKey(sent.id);
  const [base, quote] = [readRecord(sent.base), readRecord(sent.quote)];
  if (id === undefined) return undefined;
  return {
    id,
    name: readText(base.name),
    symbols: [base.symbol, quote.symbol].map(readText).filter(Boolean).join('/'),
    logoUrl: readText(base.logo_url),
    price: readAmount(sent.price),
    priceIrt: readAmount(sent.price_irt),
    volume: readAmount(sent.volume),
    volumeShare: readNumber(sent.volume_percentage),
    tradingUrl: readWebAddress(sent.trading_url),
  };
};
