import { createFormatters } from '@/core/numbers/formatters';
import type { Palette } from '@/core/theme/palettes';

const { percent } = createFormatters({ language: 'en' });

export const MISSING = '—';

/** "+1.25%", "−0.4%", "0%" */
export const formatSignedPercent = (change: number | null) => {
  if (change === null) return MISSING;
  const text = percent.toPlainString(Math.abs(change));
  if (!change) return text;
  return `${change > 0 ? '+' : '−'}${text}`;
};

export const getChangeColor = (change: number | null, color: Palette) => {
  if (!change) return color.COLOR_TEXT_200;
  return change > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
};
