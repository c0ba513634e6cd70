import type { Language } from '@/core/language/language';

const fa = {
  swap: 'جابه‌جایی دو دارایی',
  tomanValue: 'ارزش به تومان:',
  tetherRate: 'محاسبه با نرخ تتر:',
  returnTitle: 'بازدهی سرمایه‌گذاری',
  invested: 'حجم سرمایه‌گذاری:',
  usdValue: 'ارزش به دلار:',
  assetsFailed: 'قیمت‌ها دریافت نشد.',
  pricesFailed: 'قیمت‌های گذشته دریافت نشد.',
  noPrice: 'برای این تاریخ قیمتی ثبت نشده است.',
};

const en: typeof fa = {
  swap: 'Swap the two assets',
  tomanValue: 'Toman Valuation:',
  tetherRate: 'USDT Rate:',
  returnTitle: 'ROI',
  invested: 'Total Investment:',
  usdValue: 'USD Valuation:',
  assetsFailed: 'Unable to load prices.',
  pricesFailed: 'Unable to load past prices.',
  noPrice: 'No price is known for this date.',
};

const texts = { fa, en };

export const getCalculatorTexts = (language: Language) => texts[language];
