/*
 * Holds the portfolio feature's own wording in Persian and English and picks a set by language.
 * The Persian set defines the shape that the English one must match, and entries that depend on a
 * name are functions, so each language can place it in its own word order.
 */
import type { Language } from '@/core/language/language';

const fa = {
  tomanProfit: 'سود/ضرر به تومان',
  tomanPrice: 'نرخ تومانی ۱ واحد',
  tomanTotal: 'ارزش تومانی',
  tetherRate: 'نرخ تتر',
  otherAssets: 'سایر',
  // Takes the word for the kind of trade, as the Persian label mentions it.
  dollarRate: (trade: string) => `قیمت دلار در زمان ${trade}`,
  faults: {
    time: 'تاریخ تراکنش را وارد نمایید',
    price: 'قیمت ارز مورد نظر را وارد نمایید',
    rate: 'قیمت دلار را وارد نمایید',
    amount: 'مقدار ارز مورد نظر را وارد نمایید',
    giftInMoney: 'هدیه قیمتی ندارد؛ مقدار آن را به «واحد» وارد نمایید',
  },
  trade: { buy: (name: string) => `خرید ${name}`, sell: (name: string) => `فروش ${name}` },
  transaction: (name: string) => `تراکنش ${name}`,
  portfolio: (name: string) => `پورتفولیوی «${name}»`,
  askToDelete: (name: string) => `آیا تمایل به حذف ‘${name}’ دارید؟`,
  emptyChart: 'برای نمایش نمودار باید تراکنش ثبت کنید',
  behind: 'تغییر شما ثبت شده، ولی هنوز اینجا نیامده',
  priceFailed: 'قیمت دریافت نشد',
};

/**
 * The type makes a missing or misspelt key a compile error.
 */
const en: typeof fa = {
  tomanProfit: 'Profit/Loss in Toman',
  tomanPrice: 'Price in Toman',
  tomanTotal: 'Value in Toman',
  tetherRate: 'USDT rate',
  otherAssets: 'Other',
  // Ignores the trade; TypeScript accepts a function with fewer parameters here, so callers pass
  // it for either language.
  dollarRate: () => 'Dollar in Toman',
  faults: {
    time: 'Enter the date of the transaction',
    price: 'Enter the price of the currency',
    rate: 'Enter the price of the dollar in Toman',
    amount: 'Enter the amount of the currency',
    giftInMoney: 'A gift has no price: enter its amount in units',
  },
  trade: { buy: (name) => `Purchase of ${name}`, sell: (name) => `Sale of ${name}` },
  transaction: (name) => `Transaction in ${name}`,
  portfolio: (name) => `Portfolio “${name}”`,
  askToDelete: (name) => `Do you want to delete ‘${name}’?`,
  emptyChart: 'Add a transaction to see the chart',
  behind: 'Your change is saved, but not shown yet',
  priceFailed: "Couldn't load the price",
};

const texts = { fa, en };

/**
 * Returns the same object on every call for a language.
 */
export const getPortfolioTexts = (language: Language) => texts[language];
