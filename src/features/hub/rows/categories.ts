import type { Palette } from '@/core/theme/palettes';

export const DISCUSSION = 4;
export const ANALYSIS = 9;

type Look = { text: 'discussion_topics' | 'exchange' | 'questions_Answers' | 'analysis_topic' | 'tutorial_topic' } & {
  color: keyof Palette;
  background: keyof Palette;
};

const discussion = { color: 'COLOR_BLUE_PRIMARY', background: 'COLOR_BLUE_LIGHT' } as const;

/** How rows name their forum category; others are not named. */
export const categoryLooks: Partial<Record<number, Look>> = {
  [DISCUSSION]: { text: 'discussion_topics', ...discussion },
  5: { text: 'exchange', ...discussion },
  8: { text: 'questions_Answers', color: 'COLOR_GREEN_PRIMARY', background: 'COLOR_GREEN_LIGHT' },
  [ANALYSIS]: { text: 'analysis_topic', color: 'COLOR_PRIMARY', background: 'COLOR_PRIMARY_LIGHT' },
  // the lighter yellow could not be read
  10: { text: 'tutorial_topic', color: 'COLOR_YELLOW_DARK', background: 'COLOR_YELLOW_LIGHT' },
};
