/*
 * Turns a text table of gold items and other metals into assets priced from one gold ounce price.
 * A row holds its worth in ounces, worked out from weight, purity and a markup when the template
 * is built, and the map at the end multiplies that by the ounce price. The first row is the anchor
 * that the other rows name in follows, so it gets its own id, volatility and growth.
 */
import type { Asset } from './asset.ts';

/**
 * One gram as a share of a troy ounce. For 18K gold, 0.75 of this is about 0.0241 ounces, which at
 * an ounce price of 3,318 comes to about 80.
 */
const GRAM = 1 / 31.1035;

// slug | symbol | English name | Persian name | price in ounces of gold | day's move of its own
const TABLE = `
gold-ounce|XAU|Gold Ounce|انس جهانی طلا|1|0
gold-18k|XAU18|18K Gold (gram)|طلای ۱۸ عیار|${0.75 * GRAM}|0.001
emami-coin|EMAMI|Emami Gold Coin|سکه امامی|${8.133 * 0.9 * GRAM * 1.14}|0.003
bahar-azadi-coin|BAHAR|Bahar Azadi Gold Coin|سکه بهار آزادی|${8.133 * 0.9 * GRAM * 1.07}|0.003
half-coin|NIM|Half Gold Coin|نیم‌سکه|${4.066 * 0.9 * GRAM * 1.24}|0.004
quarter-coin|ROB|Quarter Gold Coin|ربع‌سکه|${2.033 * 0.9 * GRAM * 1.42}|0.005
gram-coin|GERAMI|Gram Gold Coin|سکه گرمی|${1.01 * 0.9 * GRAM * 1.8}|0.005
gold-24k|XAU24|24K Gold (gram)|طلای ۲۴ عیار|${GRAM}|0.001
gold-mesghal|MESGHAL|Gold Mesghal (melted, 17 carat)|مثقال طلا|${4.6083 * 0.705 * GRAM}|0.002
melted-gold|ABSHODE|Melted Gold (wholesale)|طلای آب‌شده نقدی|${4.6083 * 0.705 * GRAM * 1.004}|0.002
second-hand-gold|XAU18-2|Second-hand Gold (gram)|طلای دست دوم|${0.74 * GRAM}|0.001
gold-bar-1g|BAR1|Gold Bar, 1 gram|شمش طلای ۱ گرمی|${GRAM * 1.06}|0.002
gold-bar-5g|BAR5|Gold Bar, 5 grams|شمش طلای ۵ گرمی|${5 * GRAM * 1.03}|0.002
gold-bar-10g|BAR10|Gold Bar, 10 grams|شمش طلای ۱۰ گرمی|${10 * GRAM * 1.02}|0.002
gold-bar-100g|BAR100|Gold Bar, 100 grams|شمش طلای ۱۰۰ گرمی|${100 * GRAM * 1.01}|0.002
gold-soot|SOOT|Gold Soot (one thousandth of a gram)|سوت طلای ۱۸ عیار|${0.00075 * GRAM}|0.001
parsian-coin-100|PARSIAN100|Parsian Coin, 0.1 gram|سکه پارسیان ۱۰۰ سوتی|${0.1 * 0.75 * GRAM * 1.2}|0.003
parsian-coin-200|PARSIAN200|Parsian Coin, 0.2 gram|سکه پارسیان ۲۰۰ سوتی|${0.2 * 0.75 * GRAM * 1.16}|0.003
parsian-coin-500|PARSIAN500|Parsian Coin, 0.5 gram|سکه پارسیان ۵۰۰ سوتی|${0.5 * 0.75 * GRAM * 1.12}|0.003
parsian-coin-1000|PARSIAN1000|Parsian Coin, 1 gram|سکه پارسیان ۱ گرمی|${0.75 * GRAM * 1.09}|0.003
emami-coin-old|EMAMI85|Emami Gold Coin, minted before 1386|سکه امامی ضرب پیش از سال ۱۳۸۶|${8.133 * 0.9 * GRAM * 1.1}|0.003
half-coin-old|NIM85|Half Gold Coin, minted before 1386|نیم‌سکه ضرب پیش از سال ۱۳۸۶|${4.066 * 0.9 * GRAM * 1.19}|0.004
quarter-coin-old|ROB85|Quarter Gold Coin, minted before 1386|ربع‌سکه ضرب پیش از سال ۱۳۸۶|${2.033 * 0.9 * GRAM * 1.35}|0.005
emami-coin-premium|EMAMI%|Emami Coin Premium|حباب سکه امامی|${8.133 * 0.9 * GRAM * 0.14}|0.012
half-coin-premium|NIM%|Half Coin Premium|حباب نیم‌سکه|${4.066 * 0.9 * GRAM * 0.24}|0.012
silver-ounce|XAG|Silver Ounce|انس جهانی نقره|0.0121|0.008
silver-gram|XAG999|Silver 999 (gram)|گرم نقره ۹۹۹|${0.0121 * GRAM}|0.008
platinum-ounce|XPT|Platinum Ounce|انس پلاتین|0.41|0.007
palladium-ounce|XPD|Palladium Ounce|انس پالادیوم|0.36|0.011
gold-fund-unit|GOLDETF|Gold Fund Unit|واحد صندوق طلا|0.00009|0.004
`;

/**
 * Scales the whole table at once, silver and platinum included, because their rows are also given
 * in ounces of gold: platinum at 0.41 comes to about 1,360.
 */
const OUNCE_PRICE = 3_318;

/**
 * The trim drops the line breaks at both ends of the template, which would otherwise become rows
 * with empty fields and a price of NaN.
 */
export const golds: Asset[] = TABLE.trim()
  .split('\n')
  .map((line, index) => {
    // The split goes by position, so a name must not contain a bar, and a new column has to be
    // added to each row in the same place.
    const [slug = '', symbol = '', name = '', faName = '', ounces, ownMove] = line.split('|');
    // The anchor must not follow itself, and the move of 0 in its row is replaced by 0.009 below.
    const isOunce = slug === 'gold-ounce';
    // Ids count rows: gold-18k at index 1 gets 27,501. A row put in the middle would shift the ids
    // of the rows after it, so new rows belong at the end.
    return {
      id: isOunce ? 27_482 : 27_500 + index,
      slug,
      symbol,
      name,
      faName,
      type: 'commodity',
      color: /silver|platinum|palladium/.test(slug) ? '#8b95a0' : '#b98c1b',
      price: OUNCE_PRICE * Number(ounces),
      volatility: isOunce ? 0.009 : Number(ownMove),
      launched: Date.UTC(2010, 0, 1),
      growth: isOunce ? 0.9 : 0,
      turnover: 0,
      tags: ['golds'],
      ...(!isOunce && { follows: 'gold-ounce' }),
    };
  });
