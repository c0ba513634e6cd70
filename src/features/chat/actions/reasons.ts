/** Why a message or comment may be reported; the servers know the reasons by their ids. */
export const CHAT_REPORT_REASONS = [
  { id: 3, title: 'خارج از موضوع' },
  { id: 4, title: 'نامناسب است' },
  { id: 8, title: 'اسپم است' },
];
