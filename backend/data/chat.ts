/*
 * Invents the chat of a channel. The channel's id decides how many messages there are, and threads
 * of replies are then attached to some of them by message id. Texts and authors come from seeds
 * based on channel and index, while the times count back from the moment of the call.
 */
import { pick, random } from './noise.ts';
import { people } from './people.ts';

export type Message = {
  id: number;
  channelId: number;
  userId: number;
  text: string;
  created: string;
  /** Reactions of invented readers by emoji, and of users of this server. */
  otherReactions: Record<string, number>;
  reactions: Map<string, Set<number>>;
  /** The message whose thread this reply belongs to. */
  replyTo?: number;
  coinSlug?: string;
  /** Replies that the service still counts although they are gone. */
  lostReplies?: number;
};

const TEXTS = [
  'سلام به همه، امروز چه خبر؟',
  'به نظرم تا شب دوباره بالا می‌رود.',
  'من نصف دارایی‌ام را نقد کردم، منتظر اصلاحم.',
  'کسی می‌داند چرا کارمزد برداشت این‌قدر زیاد شده؟',
  'حجم معاملات خیلی کم است، مراقب باشید.',
  'آرام باشید، روند هفتگی هنوز سالم است 🙂',
  'من تازه شروع کرده‌ام. برای نگهداری بلندمدت کیف پول سخت‌افزاری بخرم یا همین کیف پول موبایل برای مبلغ کم کافی است؟ ممنون می‌شوم تجربه‌تان را بگویید.',
  'gm ☀️',
  'قیمت تتر را هم در نظر بگیرید.',
  'سود همه مبارک!',
];
const EMOJIS = ['heart', 'joy', 'sob', '-1'];
const MINUTE = 60_000;

const GENERAL = 10;
const BITCOIN = 101;

/**
 * 10 and 101 both leave 3 when divided by 7, so isSilent has to exempt them by name. An ordinary
 * channel such as 12 gets 8 + 12 = 20 messages.
 */
const sizeOf = (channelId: number) => {
  if (channelId === BITCOIN) return 640;
  if (channelId === GENERAL) return 170;
  return isSilent(channelId) ? 0 : 8 + (channelId % 50);
};

/** Some channels have no messages, and nothing to sum up. */
export const isSilent = (channelId: number) => channelId % 7 === 3 && channelId !== BITCOIN && channelId !== GENERAL;

/** A channel's messages and the replies of their threads, oldest first. */
export const sampleMessages = (channelId: number): Message[] => {
  const size = sizeOf(channelId);
  const start = Date.now();
  const make = (index: number, age: number, rest: Partial<Message> = {}): Message => {
    const seed = channelId * 613 + index;
    return {
      id: channelId * 10_000 + index,
      channelId,
      userId: pick(people, seed).id,
      text: pick(TEXTS, seed, 1),
      created: new Date(start - age * MINUTE).toISOString(),
      otherReactions: Object.fromEntries(
        EMOJIS.flatMap((emoji, i) =>
          index === size - 3 || random(seed, 5 + i) > 0.86 ? [[emoji, 1 + Math.floor(random(seed, 9 + i) * 6)]] : [],
        ),
      ),
      reactions: new Map(),
      ...(channelId === 10 && { coinSlug: pick(['bitcoin', 'ethereum', 'tether', 'notcoin'], seed, 3) }),
      ...rest,
    };
  };
  // Messages are 13 minutes apart, and the newest is 15 minutes old.
  const messages = Array.from({ length: size }, (_, index) =>
    make(index, (size - index) * 13 + 2, index === size - 9 ? { lostReplies: 2 } : {}),
  );
  const older = Array.from({ length: Math.floor(size / 25) }, (_, place) => [size - 25 * (place + 1), 2 + (place % 3)]);
  // Pairs of a parent's index and its number of replies. Channels of ten or fewer messages get
  // none, so size - 9 cannot fall below zero here.
  const threads = size > 10 ? [[size - 2, 1], [size - 5, 45], [size - 9, 4], ...older] : [];
  // Reply ids start at 5000 within the channel and leave 100 for each thread, so a longer thread
  // would run into the next one's ids. Ages are spread between the parent's and now: the 45
  // replies to the message at size - 5 run from about 64 minutes down to 1.4, all younger than its
  // 67.
  const replies = threads.flatMap(([parent = 0, count = 0], thread) =>
    Array.from({ length: count }, (_, index) =>
      make(5000 + thread * 100 + index, ((size - parent) * 13 * (count - index)) / (count + 1), {
        replyTo: channelId * 10_000 + parent,
      }),
    ),
  );
  return [...messages, ...replies];
};
