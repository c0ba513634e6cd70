import type { Language } from '@/core/language/language';

const fa = {
  tomanProfit: 'سود/ضرر به تومان',
  otherAssets: 'سایر',
  askToDelete: (name: string) => `آیا تمایل به حذف ‘${name}’ دارید؟`,
  emptyChart: 'برای نمایش نمودار باید تراکنش ثبت کنید',
};

const en: typeof fa = {
  tomanProfit: 'Profit/Loss in Toman',
  otherAssets: 'Other',
  askToDelete: (name) => `Do you want to delete ‘${name}’?`,
  emptyChart: 'Add a transaction to see the chart',
};

const texts = { fa, en };

export const getPortfolioTexts = (language: Language) => texts[language];
