/*
 * Turns a sentiment into a background and an ink colour from the theme, treating a missing
 * sentiment as neutral.
 */
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';

import type { Sentiment } from '../models';

export const useSentimentColors = (sentiment: Sentiment = 'neutral') => {
  const { color } = useTheme();
  const { tint, ground } = {
    bullish: { tint: color.COLOR_PRIMARY, ground: color.COLOR_PRIMARY_LIGHT },
    bearish: { tint: color.COLOR_CHERRY_PRIMARY, ground: color.COLOR_CHERRY_LIGHT },
    neutral: { tint: color.COLOR_YELLOW_DARK, ground: color.COLOR_YELLOW_LIGHT },
  }[sentiment];
  // Only the ink is adjusted, against its ground; the ground is returned as the theme has it.
  return { ink: standOut(tint, ground, 4.5, color.COLOR_SURFACE_100), ground };
};
