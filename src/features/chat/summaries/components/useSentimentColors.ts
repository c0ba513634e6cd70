import { useTheme } from '@/core/theme/theme';

import type { Sentiment } from '../models';

export const useSentimentColors = (sentiment: Sentiment = 'neutral') => {
  const { color } = useTheme();
  return {
    bullish: { ink: color.COLOR_PRIMARY, ground: color.COLOR_PRIMARY_LIGHT },
    bearish: { ink: color.COLOR_CHERRY_PRIMARY, ground: color.COLOR_CHERRY_LIGHT },
    neutral: { ink: color.COLOR_YELLOW_DARK, ground: color.COLOR_YELLOW_LIGHT },
  }[sentiment];
};
