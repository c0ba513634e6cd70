/*
 * Makes the coin assets from three sources: a table of known coins, a few odd ones for special
 * states of the app, and the invented ones. All are joined as rows with a market value and a first
 * year, sorted by value, and turned into assets. The place in that order gives the rank and,
 * unless a fixed one is set, the id, which then seeds drawn properties such as volatility and
 * launch month. Changing one market value can therefore shift the ids and drawn figures of other
 * coins.
 */
import type { Asset } from './asset.ts';
import { inventedCoins } from './inventedCoins.ts';
import { random } from './noise.ts';

// slug | symbol | English name | Persian name | colour | dollars | market value in million dollars | first year | tags
const TABLE = `
bitcoin|BTC|Bitcoin|بیت‌کوین|#d47e16|68420|1362000|2010|layer-1 pow
ethereum|ETH|Ethereum|اتریوم|#627eea|2518|303400|2015|layer-1 smart-contracts
tether|USDT|Tether|تتر|#26a17b|1|141900|2015|stablecoin
bnb|BNB|BNB|بی‌ان‌بی|#b98e24|602|86700|2017|layer-1 exchange-token
solana|SOL|Solana|سولانا|#9945ff|146.2|69200|2020|layer-1 smart-contracts
xrp|XRP|XRP|ریپل|#346aa9|0.914|52600|2013|payments
usd-coin|USDC|USD Coin|یو‌اس‌دی کوین|#2775ca|1|41300|2018|stablecoin
dogecoin|DOGE|Dogecoin|دوج‌کوین|#aa922d|0.1672|24600|2013|memes pow
tron|TRX|TRON|ترون|#eb0029|0.1723|14900|2017|layer-1
cardano|ADA|Cardano|کاردانو|#2a5ada|0.4028|14200|2017|layer-1 smart-contracts
toncoin|TON|Toncoin|تون‌کوین|#0098ea|4.81|12300|2021|layer-1
avalanche|AVAX|Avalanche|آوالانچ|#e84142|27.4|11200|2020|layer-1 smart-contracts
shiba-inu|SHIB|Shiba Inu|شیبا اینو|#f0512e|0.0000171|10080|2020|memes
chainlink|LINK|Chainlink|چین‌لینک|#2a5ada|12.1|7590|2017|oracle defi
bitcoin-cash|BCH|Bitcoin Cash|بیت‌کوین کش|#09a87b|362|7160|2017|pow payments
polkadot|DOT|Polkadot|پولکادات|#e6007a|4.21|6350|2020|layer-1
near-protocol|NEAR|NEAR Protocol|نیر پروتکل|#17a06a|4.63|5620|2020|layer-1 ai
litecoin|LTC|Litecoin|لایت‌کوین|#345d9d|71.4|5370|2013|pow payments
dai|DAI|Dai|دای|#c2892c|1|5350|2019|stablecoin defi
sui|SUI|Sui|سویی|#4897ee|1.87|5190|2023|layer-1
aptos|APT|Aptos|آپتوس|#2b7a78|9.02|4690|2022|layer-1
uniswap|UNI|Uniswap|یونی‌سواپ|#ff007a|7.48|4480|2020|defi
pepe|PEPE|Pepe|پپه|#3d9a41|0.00000968|4070|2023|memes
internet-computer|ICP|Internet Computer|اینترنت کامپیوتر|#6a3fb0|7.71|3660|2021|layer-1
fetch-ai|FET|Fetch.ai|فچ ای‌آی|#1f2e5a|1.28|3230|2019|ai
kaspa|KAS|Kaspa|کسپا|#3ca398|0.1241|3110|2022|pow layer-1
ethereum-classic|ETC|Ethereum Classic|اتریوم کلاسیک|#328332|18.7|2790|2016|pow layer-1
monero|XMR|Monero|مونرو|#fa6400|148.6|2740|2014|pow privacy
stellar|XLM|Stellar|استلار|#5a6270|0.0921|2730|2014|payments
render|RNDR|Render|رندر|#d13a3a|5.06|2620|2020|ai
arbitrum|ARB|Arbitrum|آربیتروم|#269ae7|0.548|2110|2023|layer-2
filecoin|FIL|Filecoin|فایل‌کوین|#0090ff|3.61|2120|2020|storage
cosmos|ATOM|Cosmos|کازموس|#5b5fa8|4.43|1730|2019|layer-1
optimism|OP|Optimism|اپتیمیزم|#ff0420|1.62|2030|2022|layer-2
hedera|HBAR|Hedera|هدرا|#3a3f48|0.0514|1930|2019|layer-1
immutable|IMX|Immutable|ایمیوتبل|#1aa2ba|1.31|2150|2021|layer-2 gaming
injective|INJ|Injective|اینجکتیو|#0a84d6|19.4|1890|2020|defi
maker|MKR|Maker|میکر|#19a696|1217|1090|2017|defi
aave|AAVE|Aave|آوه|#9b5fa8|146|2190|2020|defi
the-graph|GRT|The Graph|گراف|#6747ed|0.1557|1480|2020|ai
theta-network|THETA|Theta Network|تتا|#24a0c8|1.18|1180|2019|storage
fantom|FTM|Fantom|فانتوم|#1969ff|0.648|1810|2018|layer-1
algorand|ALGO|Algorand|الگورند|#4a5560|0.1192|990|2019|layer-1
bonk|BONK|Bonk|بونک|#d97d24|0.0000213|1540|2022|memes
floki|FLOKI|Floki|فلوکی|#ce831d|0.000131|1250|2021|memes
dogwifhat|WIF|dogwifhat|سگ کلاه‌دار|#a9744f|2.31|2300|2023|memes
flow|FLOW|Flow|فلو|#00aa60|0.531|820|2021|layer-1 gaming
quant|QNT|Quant|کوانت|#3b4252|67.8|818|2018|layer-1
axie-infinity|AXS|Axie Infinity|اکسی اینفینیتی|#0055d5|4.57|700|2020|gaming
the-sandbox|SAND|The Sandbox|سندباکس|#009eda|0.2487|590|2020|gaming
decentraland|MANA|Decentraland|دیسنترالند|#ff2d55|0.281|545|2017|gaming
tezos|XTZ|Tezos|تزوس|#2c7df7|0.652|660|2018|layer-1
eos|EOS|EOS|ایاس|#443f54|0.447|680|2018|layer-1
neo|NEO|Neo|نئو|#00a68b|9.44|665|2016|layer-1
iota|IOTA|IOTA|آیوتا|#4b5563|0.1174|405|2017|layer-1
pax-gold|PAXG|PAX Gold|پکس گلد|#b09031|3321|540|2019|rwa
tether-gold|XAUT|Tether Gold|تتر گلد|#b29023|3316|640|2020|rwa
lido-dao|LDO|Lido DAO|لیدو|#0099f0|1.06|950|2021|defi
curve-dao-token|CRV|Curve DAO Token|کرو|#3a5fd9|0.2683|335|2020|defi
compound|COMP|Compound|کامپاند|#00a873|43.1|378|2020|defi
synthetix|SNX|Synthetix|سینتتیکس|#0aa1c3|1.37|450|2018|defi
pancakeswap|CAKE|PancakeSwap|پنکیک‌سواپ|#19a3ad|1.74|485|2020|defi
thorchain|RUNE|THORChain|تورچین|#16a686|4.95|1660|2019|defi
jupiter|JUP|Jupiter|ژوپیتر|#2f9c7b|0.842|1130|2024|defi
raydium|RAY|Raydium|ریدیوم|#5a4fcf|2.63|690|2021|defi
gala|GALA|Gala|گالا|#2e3440|0.0201|740|2020|gaming
enjin-coin|ENJ|Enjin Coin|انجین|#7866d5|0.1496|265|2017|gaming
chiliz|CHZ|Chiliz|چیلیز|#cd0124|0.0628|570|2019|gaming
zcash|ZEC|Zcash|زی‌کش|#b98c35|33.9|552|2016|privacy pow
dash|DASH|Dash|دش|#008de4|24.8|299|2014|payments pow
ankr|ANKR|Ankr|انکر|#2e6bf3|0.0263|263|2019|defi
basic-attention-token|BAT|Basic Attention Token|بت|#ff5000|0.1783|266|2017|storage
1inch|1INCH|1inch|وان‌اینچ|#1b314f|0.2741|352|2020|defi
zilliqa|ZIL|Zilliqa|زیلیکا|#27a4a1|0.0149|281|2018|layer-1
kava|KAVA|Kava|کاوا|#ff564f|0.3391|367|2019|defi
loopring|LRC|Loopring|لوپرینگ|#1c60ff|0.1329|182|2017|layer-2
mina|MINA|Mina|مینا|#c7853c|0.531|610|2021|layer-1
celo|CELO|Celo|سلو|#a49423|0.648|360|2020|layer-1
oasis|ROSE|Oasis|اوسیس|#0092f6|0.0731|490|2020|privacy
worldcoin|WLD|Worldcoin|ورلدکوین|#384152|1.93|940|2023|ai
celestia|TIA|Celestia|سلستیا|#7b2bf9|5.12|1080|2023|layer-1
sei|SEI|Sei|سی|#9e1f19|0.412|1380|2023|layer-1
starknet|STRK|Starknet|استارک‌نت|#e07366|0.394|680|2024|layer-2
polygon|POL|Polygon|پالیگان|#8247e5|0.3817|2850|2019|layer-2
notcoin|NOT|Notcoin|نات‌کوین|#40454d|0.00803|823|2024|memes gaming
hamster-kombat|HMSTR|Hamster Kombat|همستر کامبت|#c48832|0.00341|219|2024|memes gaming
dogs|DOGS|Dogs|داگز|#4b5563|0.000701|362|2024|memes
catizen|CATI|Catizen|کتیزن|#d97b38|0.412|125|2024|memes gaming
trueusd|TUSD|TrueUSD|ترویواس‌دی|#2b6fd6|1|495|2018|stablecoin
first-digital-usd|FDUSD|First Digital USD|فرست دیجیتال|#3aa675|1|2300|2023|stablecoin
frax|FRAX|Frax|فرکس|#3d3d3d|1|648|2020|stablecoin defi
bittorrent|BTT|BitTorrent|بیت‌تورنت|#7d3fb5|0.000000912|884|2019|storage
holo|HOT|Holo|هولو|#1f8ba3|0.00168|294|2018|storage
arweave|AR|Arweave|آرویو|#434a54|18.9|1240|2018|storage
vechain|VET|VeChain|وی‌چین|#129ed5|0.0224|1810|2018|layer-1
multiversx|EGLD|MultiversX|مولتی‌ورس‌ایکس|#1d9f8f|26.4|721|2020|layer-1
gmx|GMX|GMX|جی‌ام‌ایکس|#3f6ff0|23.1|224|2021|defi
dydx|DYDX|dYdX|دی‌وای‌دی‌ایکس|#6966ff|0.968|640|2021|defi
yearn-finance|YFI|yearn.finance|یرن فایننس|#0a6fe8|4987|167|2020|defi
ravencoin|RVN|Ravencoin|ریون‌کوین|#384182|0.0159|226|2018|pow
siacoin|SC|Siacoin|سیاکوین|#1ea964|0.00437|252|2015|storage pow
wink|WIN|WINkLink|وینک‌لینک|#e0403a|0.0000861|85|2019|oracle
`;

/**
 * These slugs keep their id wherever they stand in the order. The number must not equal the place
 * of another coin, because the id map behind findAsset keeps just the last of two assets with the
 * same id.
 */
const FIXED_IDS: Record<string, number> = { tether: 812 };

/**
 * What the sources have in common before sorting. The last two fields do not reach the asset: the
 * value turns into the supply and the year into the launch date.
 */
type Row = Pick<Asset, 'slug' | 'symbol' | 'name' | 'faName' | 'color' | 'price' | 'tags'> & {
  /**
   * In dollars, not in millions as in the table.
   */
  value: number;
  year: number;
};

/**
 * Without trim, the line breaks at both ends of the table would give two empty rows with NaN as
 * their price.
 */
const known: Row[] = TABLE.trim()
  .split('\n')
  .map((line) => {
    // Price, value and year have no fallback: a line that lacks one gives NaN, and a NaN value
    // makes the comparison in the sort meaningless. Tags are split at single spaces, so a tag
    // cannot contain one.
    const [slug = '', symbol = '', name = '', faName = '', color = '', price, value, year, tags = ''] = line.split('|');
    return {
      slug,
      symbol,
      name,
      faName,
      color,
      price: Number(price),
      value: Number(value) * 1e6,
      year: Number(year),
      tags: tags.split(' '),
    };
  });

/** Coins that exist to show how the app copes with them. */
const ODD: Record<string, { name: string; faName?: string; value?: number; marks: Partial<Asset> }> = {
  'no-chart': { name: 'No Chart Coin', faName: 'کوین بدون نمودار', marks: { noChart: true } },
  'broken-detail': { name: 'Broken Detail Coin', faName: 'کوین با جزئیات خراب', marks: { broken: true } },
  'no-logo': { name: 'No Logo Coin', faName: 'کوین بدون نشان', marks: { noLogo: true } },
  'no-chat': { name: 'No Chat Coin', faName: 'کوین بدون گفت‌وگو', marks: { noChat: true, noTopicTag: true } },
  'old-token': { name: 'Old Token', faName: 'توکن قدیمی', marks: { deprecated: true } },
  'new-coin': {
    name: 'New Coin',
    faName: 'کوین تازه',
    value: 10_000,
    marks: { launched: Date.now() - 10 * 24 * 3_600_000, rank: 12_345 },
  },
};

/**
 * The symbol loses its first hyphen and is cut to six letters, so no-chart becomes NOCHAR. Without
 * a value of its own a coin gets 600 million dollars divided by its place: 600, 300, 200 and so
 * on, which puts it among the known coins. New Coin sets 10,000 instead.
 */
const odd: Row[] = Object.entries(ODD).map(([slug, { name, faName, value }], index) => ({
  slug,
  symbol: slug.toUpperCase().replace('-', '').slice(0, 6),
  name,
  faName: faName ?? '',
  color: '#64748b',
  price: 0.42 + index,
  tags: ['defi'],
  value: value ?? 6e8 / (index + 1),
  year: 2021,
}));

/** Of the coins whose limit everybody knows. */
const MAX_SUPPLIES: Record<string, number> = { bitcoin: 21e6, 'bitcoin-cash': 21e6, litecoin: 84e6 };

/**
 * These two get a fixed volatility of 0.024, just under the 0.026 at which the drawn figures of
 * other coins start.
 */
const calm = new Set(['bitcoin', 'ethereum']);

/**
 * Sorting has to come before the map, since the index there stands for the place by market value.
 * The list is built once, so launch dates and ids stay the same until the server restarts.
 */
export const coins: Asset[] = [...known, ...odd, ...inventedCoins]
  .toSorted((a, b) => b.value - a.value)
  .map((row, index) => {
    // Index 0 gives id 1. Tether gets 812 here, while its rank still comes from its place, and no
    // other coin moves up into the id it leaves free.
    const id = FIXED_IDS[row.slug] ?? index + 1;
    // Stablecoins get fixed figures in place of drawn ones: volatility 0.0002, growth 0 and
    // turnover 0.35, and no drawn maximum supply.
    const stable = row.tags.includes('stablecoin');
    // For Bitcoin, 1,362,000 million dollars / 68,420 gives about 19.9 million coins, under its
    // limit of 21 million. Price and value in the table have to fit together, or the supply would
    // pass that limit. A price of 0 would make the supply infinite.
    const supply = row.value / row.price;
    // A listed limit wins. Otherwise a draw above 0.4 adds a drawn part of the supply on top, so a
    // supply of 100 and a draw of 0.25 give 125. Stablecoins and the coins with a lower draw stay
    // undefined.
    const maxSupply =
      MAX_SUPPLIES[row.slug] ?? (random(id, 4) > 0.4 && !stable ? supply * (1 + random(id, 5)) : undefined);
    // The marks are spread last so that they win: New Coin keeps the id of its place but shows
    // rank 12,345 and its own launch date instead of one in 2021. Cubing the draw for the turnover
    // keeps high figures rare, as 0.5 gives 0.004 + 0.125 * 0.3 = 0.0415. Drawn launches fall on
    // the 4th of a month from January to September.
    return {
      id,
      slug: row.slug,
      symbol: row.symbol,
      name: row.name,
      ...(row.faName && { faName: row.faName }),
      type: 'coin',
      color: row.color,
      price: row.price,
      volatility: stable ? 0.0002 : calm.has(row.slug) ? 0.024 : 0.026 + random(id, 1) * 0.03,
      launched: Date.UTC(row.year, Math.floor(random(id, 2) * 9), 4),
      growth: stable ? 0 : row.slug === 'bitcoin' ? 9 : random(id, 3) * 4,
      supply,
      maxSupply,
      turnover: stable ? 0.35 : 0.004 + random(id, 6) ** 3 * 0.3,
      tags: row.tags,
      rank: index + 1,
      ...ODD[row.slug]?.marks,
    };
  });
