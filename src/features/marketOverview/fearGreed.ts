import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { fear_greed_translations } from '@/features/charts';

const light = ['#C62828', '#C2410C', '#A16207', '#4D7C0F', '#15803D'] as const;
const dark = ['#F87171', '#FB923C', '#FACC15', '#A3E635', '#4ADE80'] as const;

/** From extreme fear to extreme greed. */
export const fearGreedPalette = (theme: string) => (theme === 'dark' ? dark : light);

/** The last day of fear is 20.9: a band ends where the next whole number begins. */
const getBandIndex = (value: number) => fear_greed_translations.findIndex(({ range }) => Math.floor(value) <= range[1]);

export const getFearGreedColor = (value: number, theme: string) => {
  const palette = fearGreedPalette(theme);
  return palette[getBandIndex(value)] ?? palette[4];
};

/** The mood in words; empty outside 0 to 100. */
export const getFearGreedLabel = (value: number, language: Language) => {
  const band = value >= 0 ? fear_greed_translations[getBandIndex(value)] : undefined;
  return getLocalizedLabel(band, language);
};
