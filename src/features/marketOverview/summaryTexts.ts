import type { Language } from '@/core/language/language';
import { createFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import type { Palette } from '@/core/theme/palettes';

import { getFearGreedLabel } from './fearGreed';
import type { SummaryFigures } from './marketSummary';

const english = createFormatters({ language: 'en' });

export const MISSING = '—';

type Formatter = { toPlainString: (figure: number) => string };

const write = (figure: number | null, formatter: Formatter) =>
  figure === null ? MISSING : formatter.toPlainString(figure);

/** The market's figures in writing. */
export const getSummaryTexts = (figures: SummaryFigures, language: Language) => {
  const own = createFormatters({ language });
  return {
    marketCap: write(figures.marketCap, english.usd),
    tetherPrice: write(figures.tetherPrice, own.number),
    bitcoinDominance: write(figures.bitcoinDominance, english.percent),
    fearGreed: write(figures.fearGreed, own.number),
    mood: figures.fearGreed === null ? MISSING : getFearGreedLabel(figures.fearGreed, language),
  };
};

/** "+1.25%", "−0.4%", "0%" */
export const formatSignedPercent = (sent: number | null) => {
  const change = sent && roundChange(sent);
  if (!change) return write(change, english.percent);
  return `${change > 0 ? '+' : '−'}${english.percent.toPlainString(Math.abs(change))}`;
};

export const getChangeColor = (change: number | null, color: Palette) => {
  if (!change || !roundChange(change)) return color.COLOR_TEXT_200;
  return change > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
};
