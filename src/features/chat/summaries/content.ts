/*
 * Decides what of a normalized summary can be shown and in which words. The content checks tell
 * whether there is anything to read, the tab list picks the sections worth opening, and the two
 * text functions fall back step by step to what the service sent.
 */
import { formatRecentTime } from '@/core/dates/dates';
import type { Language } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import type { Numeric } from '@/data/coins/numeric';
import { readNumber } from '@/data/requests/readers';

import type { CoinSummary, ExchangeSummary } from './models';

const isWritten = (text: string) => text.trim() !== '';

/**
 * Sentiment and percentage don't count: a summary with nothing else is treated as having no
 * content.
 */
export const hasCoinContent = (summary: CoinSummary) =>
  [summary.summary, summary.shortSummary, summary.outlook, ...summary.bullishReasons, ...summary.bearishReasons].some(
    isWritten,
  ) || summary.bullishTargets.length + summary.bearishSupports.length > 0;

/** The service's own notice is no summary. */
export const hasExchangeContent = ({ summary, shortSummary, strengths, complaints }: ExchangeSummary) =>
  [summary, shortSummary, ...strengths, ...complaints].some(isWritten);

/**
 * The service's own label wins, then the formatted time, then the raw value. An updatedAt of '' or
 * 0 ends as a dash.
 */
export const getUpdateText = (
  { updatedAtLabel, updatedAt }: Pick<CoinSummary, 'updatedAt' | 'updatedAtLabel'>,
  language: Language,
) => updatedAtLabel || formatRecentTime(updatedAt, language) || String(updatedAt || '—');

export type CoinSummaryTab = 'summary' | 'reasons' | 'targets';

/** Only what there is something to read of. */
export const listCoinTabs = (summary: CoinSummary): CoinSummaryTab[] => {
  // The second item is judged by truth alone, so an empty text or a count of 0 drops the tab. The
  // order here is the order of the tabs.
  const tabs: [CoinSummaryTab, unknown][] = [
    ['summary', summary.summary || summary.shortSummary || summary.outlook],
    ['reasons', summary.bullishReasons.length + summary.bearishReasons.length],
    ['targets', summary.bullishTargets.length + summary.bearishSupports.length],
  ];
  return tabs.filter(([, content]) => content).map(([tab]) => tab);
};

/** "$65,000.50" → "65,000.5"; what is no number, such as "70k", stays as users have written it. */
export const getTargetPrice = (price: Numeric) => {
  const written = String(price);
  const figure = readNumber(written.replaceAll(/[$,]/g, ''));
  // A leading "$" is removed because SummaryTargets writes its own: "$70k" gives "70k".
  return figure === undefined ? written.replace(/^\$/, '') : formatLocalNumber(figure, 'en', 8);
};
