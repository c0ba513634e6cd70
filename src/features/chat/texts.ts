/** The chats are Persian, whatever the app's language. */
export const chatTexts = {
  answering: 'پاسخ به:',
  stopAnswering: 'لغو پاسخ',
  send: 'ارسال پیام',
  sent: 'پیام شما ثبت شد.',
  reacted: 'با موفقیت ثبت شد',
  reported: 'گزارش شما با موفقیت ثبت شد',
  answer: 'پاسخ',
  openCoin: 'باز کردن صفحه ارز',
  addReaction: 'افزودن واکنش',
  reactions: { heart: 'قلب', joy: 'خنده', sob: 'گریه', '-1': 'مخالف' } as Record<string, string>,
  moreOptions: 'گزینه‌های پیام',
  showReply: 'مشاهده کامل',
  moreReplies: 'پاسخ دیگر',
  closeReplies: 'بستن پاسخ‌ها',
  closeReply: 'بستن',
};
