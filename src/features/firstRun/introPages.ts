/** The pages of the introduction, from left to right. */
export const introPages = [
  { picture: 'Intro1', title: 'intro_title_1', description: 'intro_desc_1' },
  { picture: 'Ideas', title: 'intro_title_2', description: 'intro_desc_2' },
  { picture: 'Portfolios', title: 'intro_title_3', description: 'intro_desc_3' },
  { picture: 'WatchLight', title: 'intro_title_4', description: 'intro_desc_4' },
  { picture: 'WelcomeIntro', title: 'intro_title_5', description: 'intro_desc_5' },
] as const;

/**
 * Derived from the constant list, so each field is a union of the literals above and a new page
 * widens the type without a second edit.
 */
export type IntroPage = (typeof introPages)[number];
