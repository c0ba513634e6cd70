/*
 * Turns a table of currencies into assets of type fiat when the module loads. Prices are dollars
 * for one unit, the same measure as for coins, so all assets can be compared and converted through
 * the dollar. The symbol matters beyond display, because the logo finds its flag by it. Currencies
 * carry no supply, rank or tags.
 */
import type { Asset } from './asset.ts';

// code | slug | English name | Persian name | dollars for one unit | main colour
const TABLE = `
USD|us-dollar|US Dollar|دلار آمریکا|1|#3c7a4e
EUR|euro|Euro|یورو|1.1624|#1f4fa3
GBP|british-pound|British Pound|پوند انگلیس|1.3391|#1d2f6f
AED|uae-dirham|UAE Dirham|درهم امارات|0.27229|#0b7a3b
TRY|turkish-lira|Turkish Lira|لیر ترکیه|0.02374|#d8232a
IRT|ir-toman|Iranian Toman|تومان ایران|0.0000085|#1c8a4b
CAD|canadian-dollar|Canadian Dollar|دلار کانادا|0.7216|#d22630
AUD|australian-dollar|Australian Dollar|دلار استرالیا|0.6531|#1b3c8c
CNY|chinese-yuan|Chinese Yuan|یوان چین|0.1403|#d5281f
CHF|swiss-franc|Swiss Franc|فرانک سوئیس|1.2503|#d52b1e
RUB|russian-ruble|Russian Ruble|روبل روسیه|0.01241|#2f55a4
IQD|iraqi-dinar|Iraqi Dinar|دینار عراق|0.000763|#b3202a
KWD|kuwaiti-dinar|Kuwaiti Dinar|دینار کویت|3.2711|#13733d
OMR|omani-rial|Omani Rial|ریال عمان|2.5974|#c8252f
QAR|qatari-riyal|Qatari Riyal|ریال قطر|0.27473|#8a1538
SAR|saudi-riyal|Saudi Riyal|ریال عربستان|0.26667|#146c3c
BHD|bahraini-dinar|Bahraini Dinar|دینار بحرین|2.6596|#c8202f
JPY|japanese-yen|Japanese Yen|ین ژاپن|0.00678|#c4203a
KRW|south-korean-won|South Korean Won|وون کره جنوبی|0.000722|#24408e
INR|indian-rupee|Indian Rupee|روپیه هند|0.01142|#d87d2b
PKR|pakistani-rupee|Pakistani Rupee|روپیه پاکستان|0.00353|#14532d
AFN|afghan-afghani|Afghan Afghani|افغانی افغانستان|0.01448|#20242a
AMD|armenian-dram|Armenian Dram|درام ارمنستان|0.002607|#c8852b
AZN|azerbaijani-manat|Azerbaijani Manat|منات آذربایجان|0.58824|#2a93c9
GEL|georgian-lari|Georgian Lari|لاری گرجستان|0.3691|#d5282f
TMT|turkmenistan-manat|Turkmenistan Manat|منات ترکمنستان|0.28571|#1f8f55
TJS|tajikistani-somoni|Tajikistani Somoni|سامانی تاجیکستان|0.1051|#278d4a
UZS|uzbekistani-som|Uzbekistani Som|سوم ازبکستان|0.0000789|#2f9bc4
KZT|kazakhstani-tenge|Kazakhstani Tenge|تنگه قزاقستان|0.001862|#27a2b4
KGS|kyrgyzstani-som|Kyrgyzstani Som|سوم قرقیزستان|0.01143|#d6302b
SYP|syrian-pound|Syrian Pound|لیره سوریه|0.0000769|#2a7d46
LBP|lebanese-pound|Lebanese Pound|لیره لبنان|0.0000112|#cf2a30
JOD|jordanian-dinar|Jordanian Dinar|دینار اردن|1.4104|#3a3f44
EGP|egyptian-pound|Egyptian Pound|پوند مصر|0.02063|#c3272d
SEK|swedish-krona|Swedish Krona|کرون سوئد|0.1041|#1c63a5
NOK|norwegian-krone|Norwegian Krone|کرون نروژ|0.0979|#b9253a
DKK|danish-krone|Danish Krone|کرون دانمارک|0.1557|#c6283a
PLN|polish-zloty|Polish Zloty|زلوتی لهستان|0.2731|#d22f4b
CZK|czech-koruna|Czech Koruna|کرون چک|0.04731|#22508f
HUF|hungarian-forint|Hungarian Forint|فورینت مجارستان|0.002918|#3f7f55
RON|romanian-leu|Romanian Leu|لئوی رومانی|0.2291|#b38f21
BGN|bulgarian-lev|Bulgarian Lev|لو بلغارستان|0.5943|#2b8f6a
UAH|ukrainian-hryvnia|Ukrainian Hryvnia|گریونای اوکراین|0.02396|#2f72c4
BYN|belarusian-ruble|Belarusian Ruble|روبل بلاروس|0.3352|#bd2d35
THB|thai-baht|Thai Baht|بات تایلند|0.03081|#35357a
MYR|malaysian-ringgit|Malaysian Ringgit|رینگیت مالزی|0.2365|#26408b
SGD|singapore-dollar|Singapore Dollar|دلار سنگاپور|0.7784|#dc3545
HKD|hong-kong-dollar|Hong Kong Dollar|دلار هنگ‌کنگ|0.1274|#c92b33
TWD|new-taiwan-dollar|New Taiwan Dollar|دلار جدید تایوان|0.03391|#2a3f99
IDR|indonesian-rupiah|Indonesian Rupiah|روپیه اندونزی|0.0000613|#cf2f36
VND|vietnamese-dong|Vietnamese Dong|دونگ ویتنام|0.0000382|#d62a24
PHP|philippine-peso|Philippine Peso|پزوی فیلیپین|0.01752|#2952a3
NZD|new-zealand-dollar|New Zealand Dollar|دلار نیوزیلند|0.5921|#20306f
BRL|brazilian-real|Brazilian Real|رئال برزیل|0.1831|#2a9347
MXN|mexican-peso|Mexican Peso|پزوی مکزیک|0.05371|#1f7548
ARS|argentine-peso|Argentine Peso|پزوی آرژانتین|0.000741|#6099c3
ZAR|south-african-rand|South African Rand|رند آفریقای جنوبی|0.05642|#2f8059
NGN|nigerian-naira|Nigerian Naira|نایرای نیجریه|0.000653|#1e8a53
MAD|moroccan-dirham|Moroccan Dirham|درهم مراکش|0.1107|#b8302f
BAM|bosnia-and-herzegovina-convertible-mark|Bosnia and Herzegovina Convertible Mark|مارک تبدیل‌پذیر بوسنی و هرزگوین|0.5943|#2b4aa0
`;

/**
 * The row order counts, since the index goes into the id: a row inserted in the middle moves the
 * ids of the rows after it, while one added at the end leaves them alone. trim removes the line
 * breaks at both ends of the table, which would otherwise become two currencies without a slug.
 */
export const fiats: Asset[] = TABLE.trim()
  .split('\n')
  .map((line, index) => {
    // The cast tells the compiler that there are six columns, but nothing checks it at run time. A
    // line with fewer would leave the last names undefined, and a missing price would become NaN.
    // A separator inside a name would push the price and colour one place on.
    const [symbol, slug, name, faName, price, color] = line.split('|') as [
      string,
      string,
      string,
      string,
      string,
      string,
    ];
    // The dollar gets 24,801, the euro 24,802, and the toman 24,900 in place of the 24,806 of its
    // row, which stays unused. A hundredth row would reach 24,900 as well, so the table must stay
    // shorter. The dollar has a volatility of 0 because it is the unit of all prices; the others
    // move by about 0.25 % on a usual day. Following their own slug keeps currencies apart from
    // the crypto market.
    return {
      id: slug === 'ir-toman' ? 24_900 : 24_801 + index,
      slug,
      symbol,
      name,
      faName,
      type: 'fiat',
      color,
      price: Number(price),
      volatility: slug === 'us-dollar' ? 0 : 0.0025,
      launched: Date.UTC(2012, 0, 1),
      growth: 0,
      turnover: 0,
      tags: [],
      follows: slug,
    };
  });
