import type { Language } from '@/core/language/language';

const words = {
  fa: { list: 'لیست تحت‌نظر', quote: (name: string) => `«${name}»` },
  en: { list: 'Watchlist', quote: (name: string) => `“${name}”` },
};

/** A watchlist in a message that is read on another page; without a name where nobody has given one. */
export const describeWatchlist = (name: string | undefined, language: Language) => {
  const { list, quote } = words[language];
  return name?.trim() ? `${list} ${quote(name.trim())}` : list;
};
