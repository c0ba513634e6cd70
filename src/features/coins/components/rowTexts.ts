import { createFormatters } from '@/core/numbers/formatters';

const formatters = createFormatters({ language: 'en' });

export const MISSING = '—';

export const writeUsd = (price?: number) => (price === undefined ? MISSING : formatters.usd.toPlainString(price));

/** Without its unit. */
export const writeToman = (price?: number) => (price === undefined ? MISSING : formatters.number.toPlainString(price));

export const writeChange = (change?: number) =>
  change === undefined ? MISSING : `${change < 0 ? '−' : ''}${formatters.percent.toPlainString(Math.abs(change))}`;
