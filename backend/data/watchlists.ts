/*
 * Creates the sample watchlists: four that belong to the given owner, then public ones named in
 * PUBLIC_NAMES, with owners and coins picked by seed. Lists hold asset ids, so slugs are looked up
 * first. Own lists have ids from 201 and public ones from 300, which keeps them apart.
 */
import { assets, findAsset } from './assets.ts';
import { pick, random } from './noise.ts';
import { people } from './people.ts';

export type Watchlist = {
  id: number;
  ownerId: number;
  name: string;
  created: string;
  isDefault: boolean;
  isPublic: boolean;
  coins: number[];
  /** Likes of people who are no users of this server. */
  otherLikes: number;
  likedBy: Set<number>;
};

/**
 * Bars and line ends both separate names, so a bar at the end of a row would add an empty name.
 */
const PUBLIC_NAMES = `
ده ارز بزرگ بازار|سبد بلندمدت من|میم‌کوین‌های پرریسک|لایه یک‌های محبوب|دیفای برای سال جدید|طلا و تتر|هوش مصنوعی
کوین‌های ارزان زیر یک دلار|منتخب هفته|استخراجی‌ها|My long-term bag|Layer 2 season|بازی و متاورس|پروژه‌های ایرانی‌پسند|سبد کم‌نوسان
ارزهایی که پدرم هم می‌شناسد و هر روز قیمتشان را می‌پرسد|AI picks|پرداخت و انتقال|شکار رشد هفتگی|فقط بیت‌کوین و اتریوم|سبد دانشجویی
Blue chips|اوراکل و ذخیره‌سازی|توکن سهام|میم‌های بامزه|صرافی‌ها|سبد آزمایشی|حریم خصوصی|کلاسیک‌ها|Weekend watch
`
  .trim()
  .split(/[|\n]/);

const cryptos = assets.filter((asset) => asset.type === 'coin');
const idOf = (slug: string) => findAsset(slug)!.id;

const somePublicLists = (): Watchlist[] => {
  return PUBLIC_NAMES.map((name, index) => {
    const seed = 7000 + index;
    const count = 2 + Math.floor(random(seed) * 14);
    // A coin may be drawn twice; the Set below removes repeats, so a list can end up shorter than
    // count. The draws are numbered 1 to 15, clear of 40 and 41, which serve owner and likes.
    const coins = Array.from({ length: count }, (_, i) => pick(cryptos.slice(0, 150), seed, i + 1).id);
    return {
      id: 300 + index,
      ownerId: pick(people, seed, 40).id,
      name,
      created: new Date(Date.UTC(2025, 0, 3 + index * 21, 9, 30)).toISOString(),
      isDefault: false,
      isPublic: true,
      coins: [...new Set(coins)],
      otherLikes: Math.floor(random(seed, 41) ** 2 * 1400),
      likedBy: new Set(),
    };
  });
};

export const sampleWatchlists = (ownerId: number): Watchlist[] => {
  // The id also sets the date: 201 gives month 1, which is February as months count from 0. Values
  // in rest come last and override the private defaults.
  const own = (id: number, name: string, coins: number[], rest: Partial<Watchlist> = {}): Watchlist => ({
    id,
    ownerId,
    name,
    created: new Date(Date.UTC(2026, id - 200, 12, 18)).toISOString(),
    isDefault: false,
    isPublic: false,
    coins,
    otherLikes: 0,
    likedBy: new Set(),
    ...rest,
  });
  const favourites = [
    'bitcoin',
    'ethereum',
    'tether',
    'gold-18k',
    'emami-coin',
    'solana',
    'toncoin',
    'us-dollar',
    'notcoin',
  ];
  return [
    own(201, 'دیده‌بان من', favourites.map(idOf), { isDefault: true }),
    own(
      202,
      'همه بازار در یک نگاه',
      [...cryptos.slice(5, 64).map((coin) => coin.id), idOf('old-token'), idOf('new-coin')],
      {
        isPublic: true,
        otherLikes: 38,
      },
    ),
    own(203, 'فقط بیت‌کوین', [idOf('bitcoin')]),
    own(204, 'ایده‌های بعدی', []),
    ...somePublicLists(),
  ];
};
