/*
 * Makes sample news and sample articles from templates, seeded noise and the current time. Both
 * lists are built anew on each call: texts, authors and likes stay the same, while the dates move
 * along with the clock. News items take their coin from findAsset and put its name into headline,
 * summary and body. Articles share the same body template, except for the last twelve, which take
 * their HTML from pastedArticles.
 */
import type { Asset } from './asset.ts';
import { findAsset } from './assets.ts';
import { exchanges } from './exchanges.ts';
import { pick, random } from './noise.ts';
import { pastedArticles } from './pastedArticles.ts';
import { HOUR } from './prices.ts';

export type News = {
  id: number;
  /** Names the news in links. */
  slug: string;
  title: string;
  summary: string;
  html: string;
  author: string;
  /** Unix time in seconds. */
  created: number;
  likes: number;
  dislikes: number;
  /**
   * The id of the asset that the headline is about, which can also be a gold item, since COINS
   * lists emami-coin and gold-ounce.
   */
  coinId: number;
  /**
   * Set at index 2, 8, 14 and so on. Half of that modulo 12 lands on 1, 4, 7 or 10, so exchanges
   * needs at least eleven entries.
   */
  exchangeSlug?: string;
  /**
   * Runs from 7001 to 7040 and then repeats; index 4, 13, 22 and so on have no topic.
   */
  topicId?: number;
  hasPicture: boolean;
};

const HEADLINES: ((name: string) => string)[] = [
  (name) => `${name} پس از یک هفته آرام دوباره در مرکز توجه معامله‌گران قرار گرفت`,
  (name) => `حجم معاملات ${name} به بالاترین سطح ماه رسید`,
  (name) => `سه نکته‌ای که پیش از خرید ${name} باید بدانید`,
  (name) => `به‌روزرسانی شبکه ${name} آغاز شد؛ کاربران چه باید بکنند؟`,
  (name) => `تحلیلگران درباره آینده ${name} چه می‌گویند`,
  (name) => `${name} در یک نگاه: قیمت، حجم و سهم از بازار`,
  (name) => `نهنگ‌ها ${name} می‌خرند یا می‌فروشند؟`,
  (name) => `گزارش هفتگی ${name}`,
];
/**
 * Each slug must be known to findAsset, since sampleNews uses the result without a check.
 */
const COINS = [
  'bitcoin',
  'ethereum',
  'tether',
  'solana',
  'emami-coin',
  'toncoin',
  'dogecoin',
  'gold-ounce',
  'notcoin',
  'xrp',
  'cardano',
];
const AUTHORS = ['تحریریه قولورا', 'نگار احمدی', 'پویا رضایی', 'سمیرا کریمی'];

/** A body with every element that articles use, relative links and pictures included. */
const bodyOf = (name: string, slug: string): string => `
<p><strong>${name}</strong> در روزهای گذشته نوسان کمی داشت، اما داده‌های معاملات نشان می‌دهد علاقه به آن رو به افزایش است. این متن نمونه است.</p>
<h2>چه اتفاقی افتاد؟</h2>
<p>حجم خرید در <a href="/coins/global/">بازار جهانی</a> بیشتر شد و <em>سفارش‌های بزرگ</em> دوباره دیده می‌شوند.</p>
<img src="/cr-yrne/img/scenes/720x400/body-${slug}" alt="نمودار ${name}">
<h3>سه نشانه مهم</h3>
<ul><li>رشد تعداد نشانی‌های فعال</li><li>کاهش موجودی صرافی‌ها</li><li>افزایش گفت‌وگو در شبکه‌های اجتماعی</li></ul>
<table><thead><tr><th>دوره</th><th>تغییر</th></tr></thead><tbody><tr><td>هفته</td><td>۳٫۲٪</td></tr><tr><td>ماه</td><td>۸٫۷٪</td></tr></tbody></table>
<blockquote>هیچ‌کس آینده را نمی‌داند؛ با سرمایه‌ای وارد شوید که از دست دادنش را تاب می‌آورید.</blockquote>
<ol><li>هدف خود را بنویسید.</li><li>پله‌پله بخرید.</li><li>به برنامه پایبند بمانید.</li></ol>
<p>بیشتر بخوانید: <a href="https://elsewhere.example/report">گزارش کامل</a></p>`;

/**
 * Falls back to the main name, because the Persian one is optional.
 */
export const nameOf = (asset: Asset): string => asset.faName ?? asset.name;

export const sampleNews = (): News[] => {
  // Read once, so that the ages of all items count from the same moment.
  const start = Date.now();
  return Array.from({ length: 76 }, (_, index) => {
    // Fixes author, likes and the shift in time for this index, whatever the clock says.
    const seed = 4000 + index;
    const asset = findAsset(COINS[index % COINS.length]!)!;
    const name = nameOf(asset);
    // Ids fall as items get older, from 31,000 down to 30,925. The id also ends the slug, which
    // keeps slugs apart even for equal titles.
    const id = 31_000 - index;
    // Steps of 3 through 8 headlines reach them all, and against 11 coins a pair would first
    // repeat after 88 items, so the 76 here all differ. Dates keep the order too: items are 5
    // hours apart and the random shift stays below 4.
    const title = HEADLINES[(index * 3) % HEADLINES.length]!(name);
    return {
      id,
      slug: `${title.replace(/[^\p{L}\p{M}\d]+/gu, '-')}-${id}`,
      title,
      summary: `خلاصه خبر: ${name} این روزها چه وضعی دارد و معامله‌گران به چه چیزهایی توجه می‌کنند.`,
      html: bodyOf(name, `${asset.slug}-${index % 5}`),
      author: pick(AUTHORS, seed),
      created: Math.floor((start - (index * 5 + random(seed) * 4 + 0.3) * HOUR) / 1000),
      likes: Math.floor(random(seed, 1) * 240),
      dislikes: Math.floor(random(seed, 2) * 40),
      coinId: asset.id,
      ...(index % 6 === 2 && { exchangeSlug: exchanges[(index / 2) % 12]!.slug }),
      ...(index % 9 !== 4 && { topicId: 7001 + (index % 40) }),
      hasPicture: index !== 3,
    };
  });
};

export type Article = {
  id: number;
  title: string;
  html: string;
  author: string;
  /**
   * An ISO date string, unlike created in News, which counts seconds.
   */
  created: string;
  likes: number;
  topicId: number;
};

const LESSONS = [
  'بیت‌کوین چیست و از کجا شروع کنیم؟',
  'راهنمای ساده کیف پول: نگهداری امن دارایی',
  'حباب سکه چطور محاسبه می‌شود؟',
  'تفاوت طلای آب‌شده با طلای ساخته‌شده',
  'میانگین کم کردن بدون هیجان',
  'استیبل‌کوین‌ها را بشناسیم',
  'اشتباه‌هایی که معامله‌گران تازه‌کار تکرار می‌کنند و راه دوری از آن‌ها',
  'کارمزد شبکه از کجا می‌آید؟',
  'چطور یک پروژه را پیش از خرید بررسی کنیم',
  'دامیننس بیت‌کوین یعنی چه؟',
];

/**
 * Index 22 to 33 reads places 0 to 11 of pastedArticles, and lower ones miss and fall back to
 * bodyOf. A thirteenth pasted article would need a longer list here. Titles repeat after ten
 * lessons, so later rounds add a part number: index 12 is the third lesson, part two.
 */
export const sampleArticles = (): Article[] =>
  Array.from({ length: 34 }, (_, index) => ({
    id: 5400 - index,
    title: `${LESSONS[index % LESSONS.length]!}${index < LESSONS.length ? '' : ` (بخش ${index < 20 ? 'دوم' : index < 30 ? 'سوم' : 'چهارم'})`}`,
    // the second one is long, the last ones were pasted
    html: pastedArticles[index - 22] ?? bodyOf('بازار', `article-${index % 6}`).repeat(index === 1 ? 60 : 1),
    author: pick(AUTHORS, index, 9),
    created: new Date(Date.now() - (index * 50 + 3) * HOUR).toISOString(),
    likes: Math.floor(random(index, 8) * 500),
    topicId: 7001 + index,
  }));
