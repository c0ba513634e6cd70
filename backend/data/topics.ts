/*
 * Generates 110 sample forum topics, newest first, from small tables of titles, texts and
 * categories. The position in the list decides category, number of coins, picture shape and flags
 * through remainders, while a seed made from it picks wording, author, likes and views. Dates
 * count back from the moment of the call.
 */
import { assets, findAsset } from './assets.ts';
import { nameOf } from './news.ts';
import { pick, random } from './noise.ts';
import { people } from './people.ts';
import { HOUR } from './prices.ts';

export type Topic = {
  id: number;
  title: string;
  text: string;
  userId: number;
  category: number;
  coins: string[];
  tags: string[];
  created: string;
  likes: number;
  views: number;
  /** Width and height; 0 when the hub does not know them. */
  picture?: { url: string; width: number; height: number };
  isClosed?: boolean;
  isAnswered?: boolean;
};

export const DISCUSSION = 4;
export const QUESTION = 8;
export const ANALYSIS = 9;
export const TUTORIAL = 10;

/**
 * A category used in CATEGORIES needs titles here, since the lookup in sampleTopics is not
 * checked.
 */
const TITLES: Record<number, ((name: string) => string)[]> = {
  [DISCUSSION]: [
    (name) => `نظر شما درباره ${name} تا پایان سال چیست؟`,
    (name) => `تجربه نگهداری بلندمدت ${name}`,
    (name) => `${name} یا طلا؟ کدام برای پس‌انداز بهتر است`,
  ],
  [QUESTION]: [(name) => `برای خرید ${name} از کجا شروع کنم؟`, (name) => `چرا قیمت ${name} در صرافی‌ها فرق دارد؟`],
  [ANALYSIS]: [
    (name) => `${name} روی حمایت مهم هفتگی`,
    (name) => `الگوی مثلث در نمودار ${name}؛ دو سناریو برای روزهای آینده`,
    (name) => `${name}: محدوده ورود، هدف و حد ضرر`,
  ],
  [TUTORIAL]: [(name) => `آموزش گام‌به‌گام انتقال ${name} به کیف پول`, (name) => `کارمزد ${name} را چطور کم کنیم؟`],
};

const TEXTS = [
  'چند هفته است نمودار را دنبال می‌کنم و به نظرم حجم معاملات چیز دیگری می‌گوید. خوشحال می‌شوم نظر شما را هم بدانم.',
  'در این نوشته تجربه خودم را می‌گویم؛ توصیه خرید یا فروش نیست. اول با مبلغ کم شروع کنید و قدم‌به‌قدم جلو بروید.',
  'سؤال ساده‌ای دارم که جواب روشنی برایش پیدا نکردم.',
  'سه دلیل دارم: روند هفتگی هنوز صعودی است، حجم فروش کم شده و سفارش‌های خرید در همین محدوده جمع شده‌اند. اگر قیمت زیر حمایت بسته شود، نظرم عوض می‌شود و سناریوی دوم را دنبال می‌کنم.',
];

const CATEGORIES = [ANALYSIS, DISCUSSION, QUESTION, ANALYSIS, TUTORIAL, ANALYSIS];
/**
 * With the 0 by 0 shape the picture's address falls back to 900x600 while width and height stay 0,
 * as in topic 5.
 */
const SHAPES = [
  { width: 1280, height: 640 },
  { width: 700, height: 1200 },
  { width: 0, height: 0 },
];

/**
 * Filtering comes before the cut, so deprecated coins take none of the 14 places.
 */
const popular = assets.filter((asset) => asset.type === 'coin' && !asset.deprecated).slice(0, 14);

export const sampleTopics = (): Topic[] => {
  // Taken once, so the topics share one reference instant. Steps of 6 hours with a random part
  // below 5 keep the dates in order: topic 0 is 0.4 to 5.4 hours old, topic 1 is 6.4 to 11.4.
  const start = Date.now();
  return Array.from({ length: 110 }, (_, index) => {
    const seed = 6000 + index;
    const category = CATEGORIES[index % CATEGORIES.length]!;
    const main = index % 3 === 0 ? findAsset('bitcoin')! : pick(popular, seed);
    // Topic 2 gets five coins, and topics 7, 18, 29 and so on get none, though their titles still
    // name main.
    const coinCount = index === 2 ? 5 : index % 11 === 7 ? 0 : 1;
    // The main coin goes first and is filtered out of the rest, so it cannot appear twice.
    const coins = [main, ...popular.filter((asset) => asset !== main)].slice(0, coinCount);
    const shape = SHAPES[index % SHAPES.length]!;
    return {
      // ids grow with time
      id: 7001 - index,
      title: pick(TITLES[category]!, seed, 1)(nameOf(main)),
      text: pick(TEXTS, seed, 2),
      userId: pick(people, seed, 3).id,
      category,
      coins: coins.map((asset) => asset.slug),
      tags: [],
      created: new Date(start - (index * 6 + random(seed, 4) * 5 + 0.4) * HOUR).toISOString(),
      likes: Math.floor(random(seed, 5) ** 2 * 160),
      views: Math.floor(random(seed, 6) * 4000) + 12,
      ...((category === ANALYSIS || index % 4 === 1) && {
        picture: { url: `/cr-yrne/img/scenes/${shape.width || 900}x${shape.height || 600}/topic-${index}`, ...shape },
      }),
      ...(index === 13 && { isClosed: true }),
      ...(category === QUESTION && index % 4 === 0 && { isAnswered: true }),
    };
  });
};
