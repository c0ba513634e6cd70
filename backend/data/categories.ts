/*
 * Builds the coin categories once, when the module loads. Table rows end either in a tag, which
 * gathers the coins that carry it, or in a share, which draws about that part of the coins by a
 * seeded number. Two categories that depend on no table row are added at the end. The lists hold
 * the same asset objects as the full list, not copies.
 */
import type { Asset } from './asset.ts';
import { assets } from './assets.ts';
import { random } from './noise.ts';

export type Category = { id: number; name: string; faName: string; coins: Asset[] };

const cryptos = assets.filter((asset) => asset.type === 'coin');
const tagged = (tag: string) => cryptos.filter((coin) => coin.tags.includes(tag));
/**
 * Each coin is drawn on its own, so 0.4 gives roughly 40 % of the coins and not an exact count.
 */
const some = (seed: number, share: number) => cryptos.filter((coin) => random(seed, coin.id) < share);

// English name | Persian name | tag, or the share of all coins that belongs to it
const TABLE = `
Smart Contract Platforms|پلتفرم‌های قرارداد هوشمند|smart-contracts
Layer 1|لایه یک|layer-1
Decentralized Finance (DeFi)|امور مالی غیرمتمرکز (دیفای)|defi
Memecoins|میم‌کوین‌ها|memes
Stablecoins|استیبل‌کوین‌ها|stablecoin
Artificial Intelligence|هوش مصنوعی|ai
Layer 2|لایه دو|layer-2
Gaming|بازی|gaming
Tokenized Stocks|توکن سهام|tokenized-stock
Payments|پرداخت|payments
Mined Coins|کوین‌های استخراجی|pow
Storage|ذخیره‌سازی|storage
Privacy|حریم خصوصی|privacy
Oracles|اوراکل‌ها|oracle
Real World Assets|دارایی‌های دنیای واقعی|rwa
Exchange Tokens|توکن صرافی‌ها|exchange-token
Ethereum Ecosystem|اکوسیستم اتریوم|0.4
Solana Ecosystem|اکوسیستم سولانا|0.16
TON Ecosystem|اکوسیستم تون|0.07
BNB Chain Ecosystem|اکوسیستم بی‌ان‌بی|0.25
Telegram Mini Apps|مینی‌اپ‌های تلگرام|0.05
Metaverse|متاورس|0.06
Non-Fungible Tokens (NFT)|توکن‌های غیرمثلی (ان‌اف‌تی)|0.08
Liquid Staking|استیکینگ نقدشونده|0.04
Decentralized Exchanges|صرافی‌های غیرمتمرکز|0.07
Lending and Borrowing|وام‌دهی و وام‌گیری|0.05
Decentralized Physical Infrastructure Networks|شبکه‌های زیرساخت فیزیکی غیرمتمرکز|0.04
Sports and Fan Tokens|ورزش و توکن هواداری|0.03
Music and Entertainment|موسیقی و سرگرمی|0.03
Identity|هویت|0.03
Education|آموزش|0.02
Prediction Markets|بازارهای پیش‌بینی|0.02
`;

export const categories: Category[] = [
  ...TABLE.trim()
    .split('\n')
    .map((line, index) => {
      const [name = '', faName = '', source = ''] = line.split('|');
      const share = Number(source);
      // A tag becomes NaN, which counts as false, so layer-1 goes to tagged while the 0.4 in the
      // row at index 16 goes to some with seed 916. A share of 0 would be looked up as a tag. Ids
      // follow the row order and must stay below 90.
      return { id: index + 1, name, faName, coins: share ? some(900 + index, share) : tagged(source) };
    }),
  { id: 90, name: 'Retired Coins', faName: 'ارزهای بازنشسته', coins: cryptos.filter((coin) => coin.deprecated) },
  { id: 91, name: 'Coming Soon', faName: 'به‌زودی', coins: [] },
];
