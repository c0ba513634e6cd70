/** What a coin's page has of the hub and the news: they are Persian, and so is it. */
export const coinTexts = {
  topics: 'موضوعات',
  chat: 'گفت‌وگو',
  news: (name: string) => `اخبار ${name}`,
  newsFailed: 'اخبار بارگذاری نشد',
  allNews: 'مشاهده همه اخبار',
};
