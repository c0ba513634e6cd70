/*
 * Makes 120 sample notifications for a user, newest first, with the same content on each call but
 * dates counted back from now. Every third one is a price alert on a watched asset, and the others
 * are forum events by someone from people. Both helpers return only the fields of their kind,
 * which sampleNotifications spreads over the shared id, user and dates.
 */
import type { Words } from '../http.ts';
import { findAsset } from './assets.ts';
import { pick, random } from './noise.ts';
import { people } from './people.ts';
import { DAY, HOUR, priceAt, tomanAt } from './prices.ts';

export type Notification = {
  id: number;
  userId: number;
  title: string;
  /**
   * Price alerts leave this out; their numbers are in the payload.
   */
  body?: Words;
  type: string;
  /** A path on the site, or a full address elsewhere. */
  link?: string;
  createdAt: string;
  /**
   * Null for the newest nine, otherwise a day after createdAt but no later than now.
   */
  readAt: string | null;
  payload: Record<string, unknown>;
  /**
   * Set for price alerts only.
   */
  assetId?: number;
};

/**
 * A type is followed by its body in Persian and then in English; hubNews splits them by position.
 */
const HUB: [type: string, ...body: Words][] = [
  ['replied', 'به پرسش شما پاسخ داد', 'answered your question'],
  ['liked', 'نوشته شما را پسندید', 'liked your post'],
  ['mentioned', 'از شما در یک گفت‌وگو نام برد', 'mentioned you in a topic'],
  ['following', 'شما را دنبال کرد', 'follows you now'],
  ['quoted', 'از نوشته شما نقل کرد', 'quoted your post'],
  ['reaction', 'به نوشته شما واکنش نشان داد', 'reacted to your post'],
  ['posted', 'در گفت‌وگویی که دنبال می‌کنید نوشت', 'wrote in a topic that you follow'],
  ['chat_mention', 'از شما در گفت‌وگوی زنده نام برد', 'mentioned you in a live chat'],
  ['liked_consolidated', 'و ۴ نفر دیگر نوشته‌هایتان را پسندیدند', 'and 4 others liked your posts'],
  ['private_message', 'برای شما پیام خصوصی فرستاد', 'sent you a private message'],
  ['invited_to_topic', 'شما را به گفت‌وگو دعوت کرد', 'invited you to a topic'],
  ['group_mentioned', 'از گروه شما نام برد', 'mentioned your group'],
  ['chat_quoted', 'از پیام شما نقل کرد', 'quoted your message'],
  ['chat_invitation', 'شما را به گفت‌وگوی زنده دعوت کرد', 'invited you to a live chat'],
  ['invited_to_private_message', 'شما را به گفت‌وگوی خصوصی دعوت کرد', 'invited you to a private talk'],
  ['watching_first_post', 'گفت‌وگوی تازه‌ای آغاز کرد', 'started a new topic'],
  ['watching_category_or_tag', 'در دسته‌ای که دنبال می‌کنید نوشت', 'wrote in a category that you follow'],
  ['chat_watched_thread', 'در رشته‌ای که دنبال می‌کنید پاسخ داد', 'answered in a thread that you follow'],
  ['chat_message', 'در گفت‌وگوی زنده پیام تازه گذاشت', 'wrote in a live chat'],
];

const METRICS = ['price', 'price_usd', 'price_irt', 'price_change_percent_1h', 'price_change_percent_24h'] as const;
/**
 * These must be slugs that findAsset knows, because priceAlert does not check the result.
 */
const WATCHED = ['bitcoin', 'ethereum', 'emami-coin', 'tether', 'solana', 'notcoin'];

const priceAlert = (seed: number, time: number) => {
  const asset = findAsset(pick(WATCHED, seed, 3))!;
  const metric = pick(METRICS, seed, 4);
  // Only price_irt is read in toman. A missing price counts as 0.
  const price = (metric === 'price_irt' ? tomanAt : priceAt)(asset, time) ?? 0;
  const isPercent = metric.startsWith('price_change');
  const isRise = random(seed, 6) > 0.5;
  const sign = isRise ? 1 : -1;
  // Percent targets are whole numbers from 1 to 9, negative for a fall. Prices are rounded to
  // three digits, so 67,420 gives a target of 67,400 and, on a rise, a current value of 67,534.8.
  // A target of -4 percent gives -4.4. The payload carries a percentage as a number but a price as
  // a string.
  const target = isPercent ? sign * (Math.round(random(seed, 5) * 8) + 1) : Number(price.toPrecision(3));
  // just past the target
  const current = isPercent ? target + sign * 0.4 : Number((target * (1 + sign * 0.002)).toPrecision(6));
  return {
    title: `هشدار قیمت ${asset.faName}`,
    type: 'price_alert',
    assetId: asset.id,
    payload: {
      asset_id: asset.id,
      metric,
      target_value: target,
      current_value: isPercent ? current : String(current),
      ...(seed % 4 !== 1 && { trigger_mode: isRise ? 'asc' : 'desc' }),
    },
  };
};

const hubNews = (seed: number, index: number) => {
  // Index 20 takes the second type, as there are 19. Index 20 also gets an empty title, and index
  // 5 a link that leaves the site, so both cases occur in the sample.
  const [type, ...body] = HUB[index % HUB.length]!;
  const person = pick(people, seed, 7);
  return {
    title: index % 17 === 3 ? '' : person.name,
    body,
    type,
    link: index % 23 === 5 ? 'https://elsewhere.example/offer' : `/t/topic/${7001 + (index % 40)}`,
    payload: { notification: { data: { display_username: person.login } } },
  };
};

export const sampleNotifications = (userId: number): Notification[] => {
  const start = Date.now();
  return Array.from({ length: 120 }, (_, index) => {
    const seed = 8100 + index;
    // Entries are 7 hours apart and the random part stays under 5, so the dates keep falling with
    // the index. The newest is at least 0.4 hours old.
    const time = start - 0.4 * HOUR - index * 7 * HOUR - random(seed) * 5 * HOUR;
    return {
      id: 90_000 - index,
      userId,
      createdAt: new Date(time).toISOString(),
      readAt: index < 9 ? null : new Date(Math.min(time + DAY, start)).toISOString(),
      ...(index % 3 === 0 ? priceAlert(seed, time) : hubNews(seed, index)),
    };
  });
};
