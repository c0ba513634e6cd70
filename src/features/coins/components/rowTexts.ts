import { createFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import type { Numeric } from '@/data/coins/numeric';

import type { ListCoin } from '../models';

const formatters = createFormatters({ language: 'en' });
const { usd: capFormatter } = createFormatters({ precision: 'medium' });

export const MISSING = '—';

const DIGIT_WIDTH = 0.6;

/** The size in which all digits of a rank are seen. */
export const fitRank = (rank: Numeric = '', width: number) =>
  Math.min(10, Math.floor(width / (String(rank).length * DIGIT_WIDTH)));

export const writeUsd = (price?: number) => (price === undefined ? MISSING : formatters.usd.toPlainString(price));

/** Without its unit. */
export const writeToman = (price?: number) => (price === undefined ? MISSING : formatters.number.toPlainString(price));

/** What stands below the coin's symbol. */
export const writeNote = ({ market_cap, name }: ListCoin) =>
  Number(market_cap) ? capFormatter.toPlainString(market_cap) : (name ?? '');

/** The figures beside a coin's name, for a screen reader. */
export const sayStanding = ({ rank, market_cap: cap }: ListCoin, texts: { rank: string; marketcap: string }) => [
  Number(rank) ? `${texts.rank} ${rank}` : undefined,
  Number(cap) ? `${texts.marketcap} ${capFormatter.toPlainString(cap)}` : undefined,
];

/** With its unit, for a screen reader. */
export const sayToman = (price: number | undefined, unit: string) =>
  price === undefined ? MISSING : `${writeToman(price)} ${unit}`;

export const writeChange = (change?: number) =>
  change === undefined
    ? MISSING
    : `${roundChange(change) < 0 ? '−' : ''}${formatters.percent.toPlainString(Math.abs(change))}`;
