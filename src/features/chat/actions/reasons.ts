/** Why a message or comment may be reported; the servers know the reasons by their ids. */
export const CHAT_REPORT_REASONS = [
  { id: 3, title: 'خارج از موضوع' },
  { id: 4, title: 'نامناسب است' },
  { id: 8, title: 'اسپم است' },
];

/** For how long somebody may be muted, with the texts to choose from. */
export const IGNORE_DURATIONS = [
  { id: '1d', text: 'ignore_user_1d' },
  { id: '1w', text: 'ignore_user_1w' },
  { id: '1m', text: 'ignore_user_1m' },
] as const;
