export type MarketKind = 'crypto' | 'gold' | 'fiat';
