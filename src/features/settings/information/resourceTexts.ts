type ResourceTexts = { about: string; aboutText: string; sources: string; sourcesText: string };

/** The page about the app and where its figures come from. */
export const resourceTexts: Record<'fa' | 'en', ResourceTexts> = {
  fa: {
    about: 'درباره قولورا',
    aboutText:
      'قولورا را گروه کوچکی ساخته است که می‌خواهد فارسی‌زبانان قیمت ارزهای دیجیتال، طلا و ارز را روشن و بی‌دردسر دنبال کنند و با فناوری بلاکچین آشنا شوند. ما تنها داده‌ای را نگه می‌داریم که کار اپلیکیشن به آن نیاز دارد، آن را نمی‌فروشیم و هر تغییری در این شیوه را همین‌جا اعلام می‌کنیم.',
    sources: 'منابع داده',
    sourcesText:
      'قیمت‌ها، تغییرات، ارزش بازار و نمودارها از صرافی‌های بزرگ جهان مانند Binance، BitMEX و Coinbase گرفته و پردازش می‌شوند. می‌کوشیم داده‌ها دقیق و به‌روز باشند؛ اما چون از بیرون می‌آیند، درستی همیشگی آن‌ها را تضمین نمی‌کنیم و مسئولیت زیان معامله‌هایی را که بر پایه این نرخ‌ها انجام شود نمی‌پذیریم.',
  },
  en: {
    about: 'About Qevlora',
    aboutText:
      'Qevlora is made by a small group that wants Persian speakers to follow the prices of cryptocurrencies, gold and currencies with ease, and to get to know blockchain technology. We keep only the data that the app needs to work, do not sell it, and announce every change to this here.',
    sources: 'Sources of data',
    sourcesText:
      'Prices, changes, market values and charts are taken from major world exchanges such as Binance, BitMEX and Coinbase, and processed. We strive to keep them accurate and up to date. As they come from outside, we cannot guarantee that they always are, and take no responsibility for losses from trades made at these rates.',
  },
};
