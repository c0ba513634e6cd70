import type { Asset } from './asset.ts';

const GRAM = 1 / 31.1035;

// slug | English name | Persian name | price in ounces of gold | day's move of its own
const TABLE = `
gold-ounce|Gold Ounce|انس جهانی طلا|1|0
gold-18k|18K Gold (gram)|طلای ۱۸ عیار|${0.75 * GRAM}|0.001
emami-coin|Emami Gold Coin|سکه امامی|${8.133 * 0.9 * GRAM * 1.14}|0.003
bahar-azadi-coin|Bahar Azadi Gold Coin|سکه بهار آزادی|${8.133 * 0.9 * GRAM * 1.07}|0.003
half-coin|Half Gold Coin|نیم‌سکه|${4.066 * 0.9 * GRAM * 1.24}|0.004
quarter-coin|Quarter Gold Coin|ربع‌سکه|${2.033 * 0.9 * GRAM * 1.42}|0.005
gram-coin|Gram Gold Coin|سکه گرمی|${1.01 * 0.9 * GRAM * 1.8}|0.005
gold-24k|24K Gold (gram)|طلای ۲۴ عیار|${GRAM}|0.001
gold-mesghal|Gold Mesghal (melted, 17 carat)|مثقال طلا|${4.6083 * 0.705 * GRAM}|0.002
melted-gold|Melted Gold (wholesale)|طلای آب‌شده نقدی|${4.6083 * 0.705 * GRAM * 1.004}|0.002
second-hand-gold|Second-hand Gold (gram)|طلای دست دوم|${0.74 * GRAM}|0.001
gold-bar-1g|Gold Bar, 1 gram|شمش طلای ۱ گرمی|${GRAM * 1.06}|0.002
gold-bar-5g|Gold Bar, 5 grams|شمش طلای ۵ گرمی|${5 * GRAM * 1.03}|0.002
gold-bar-10g|Gold Bar, 10 grams|شمش طلای ۱۰ گرمی|${10 * GRAM * 1.02}|0.002
gold-bar-100g|Gold Bar, 100 grams|شمش طلای ۱۰۰ گرمی|${100 * GRAM * 1.01}|0.002
gold-soot|Gold Soot (one thousandth of a gram)|سوت طلای ۱۸ عیار|${0.00075 * GRAM}|0.001
parsian-coin-100|Parsian Coin, 0.1 gram|سکه پارسیان ۱۰۰ سوتی|${0.1 * 0.75 * GRAM * 1.2}|0.003
parsian-coin-200|Parsian Coin, 0.2 gram|سکه پارسیان ۲۰۰ سوتی|${0.2 * 0.75 * GRAM * 1.16}|0.003
parsian-coin-500|Parsian Coin, 0.5 gram|سکه پارسیان ۵۰۰ سوتی|${0.5 * 0.75 * GRAM * 1.12}|0.003
parsian-coin-1000|Parsian Coin, 1 gram|سکه پارسیان ۱ گرمی|${0.75 * GRAM * 1.09}|0.003
emami-coin-old|Emami Gold Coin, minted before 1386|سکه امامی ضرب پیش از سال ۱۳۸۶|${8.133 * 0.9 * GRAM * 1.1}|0.003
half-coin-old|Half Gold Coin, minted before 1386|نیم‌سکه ضرب پیش از سال ۱۳۸۶|${4.066 * 0.9 * GRAM * 1.19}|0.004
quarter-coin-old|Quarter Gold Coin, minted before 1386|ربع‌سکه ضرب پیش از سال ۱۳۸۶|${2.033 * 0.9 * GRAM * 1.35}|0.005
emami-coin-premium|Emami Coin Premium|حباب سکه امامی|${8.133 * 0.9 * GRAM * 0.14}|0.012
half-coin-premium|Half Coin Premium|حباب نیم‌سکه|${4.066 * 0.9 * GRAM * 0.24}|0.012
silver-ounce|Silver Ounce|انس جهانی نقره|0.0121|0.008
silver-gram|Silver 999 (gram)|گرم نقره ۹۹۹|${0.0121 * GRAM}|0.008
platinum-ounce|Platinum Ounce|انس پلاتین|0.41|0.007
palladium-ounce|Palladium Ounce|انس پالادیوم|0.36|0.011
gold-fund-unit|Gold Fund Unit|واحد صندوق طلا|0.00009|0.004
`;

const OUNCE_PRICE = 3_318;

export const golds: Asset[] = TABLE.trim()
  .split('\n')
  .map((line, index) => {
    const [slug, name, faName, ounces, ownMove] = line.split('|') as [string, string, string, string, string];
    const isOunce = slug === 'gold-ounce';
    return {
      id: isOunce ? 27_482 : 27_500 + index,
      slug,
      symbol: isOunce ? 'XAU' : slug.startsWith('silver') ? 'XAG' : slug.toUpperCase().replaceAll('-', '').slice(0, 7),
      name,
      faName,
      type: 'commodity',
      color: /silver|platinum|palladium/.test(slug) ? '#9aa5b1' : '#d9a520',
      price: OUNCE_PRICE * Number(ounces),
      volatility: isOunce ? 0.009 : Number(ownMove),
      launched: Date.UTC(2010, 0, 1),
      growth: isOunce ? 0.9 : 0,
      turnover: 0,
      tags: ['golds'],
      ...(!isOunce && { follows: 'gold-ounce' }),
    };
  });
