/*
 * Answers the chat requests: listing a channel or thread, posting, reacting, ignoring an author
 * and summing up a channel. Handlers that need messages take them from `messagesOf`, which keeps
 * one array per channel in the shared `chat` state, so a post or reaction shows in later listings.
 * Both listings run through `answer`, which drops ignored authors, cuts a page and turns each
 * message into a record.
 */
import { assetsOf } from './coinRows.ts';
import { findAsset } from './data/assets.ts';
import { isSilent, type Message, sampleMessages } from './data/chat.ts';
import { now, priceAt, tomanAt } from './data/prices.ts';
import {
  type Api,
  badRequest,
  type Ctx,
  currentUser,
  notFound,
  origin,
  param,
  readBody,
  reply,
  textOf,
} from './http.ts';
import { findPersonId, hubPerson } from './hubPeople.ts';
import { sample } from './samples.ts';
import { whenUserLeaves } from './users.ts';

const PAGE = 50;
const THREAD_PAGE = 20;
const DAY = 86_400_000;
/**
 * Days by the text a client sends; a text that is not listed counts as one day in `ignoreRoutes`.
 */
const IGNORE_DAYS: Record<string, number> = { '1d': 1, '1w': 7, '1m': 30 };

/**
 * `channels` fills up as channels are first asked for, and `next` gives each posted message its
 * id.
 */
const chat = sample(() => ({
  next: 900_000_000,
  channels: new Map<number, Message[]>(),
  /** Until when a user wants to see nothing of an author, by "user:author". */
  ignored: new Map<string, number>(),
}));

// Each channel gets a filtered copy in place of its array. Setting a key that a Map already holds
// adds no entry, so the loop still ends after one pass.
whenUserLeaves((userId) => {
  for (const [id, messages] of chat.value.channels) {
    chat.value.channels.set(
      id,
      messages.filter((message) => message.userId !== userId),
    );
  }
});

/**
 * The id must be a whole number above zero; "abc" becomes NaN and is answered as not found.
 * Storing the samples on first use matters: `post` pushes onto this very array, and a message
 * pushed onto an unstored one would be missing from the next listing.
 */
const messagesOf = (c: Ctx): Message[] => {
  const id = Number(param(c, 'id'));
  if (!Number.isInteger(id) || id <= 0) throw notFound();
  const messages = chat.value.channels.get(id) ?? sampleMessages(id);
  chat.value.channels.set(id, messages);
  return messages;
};

/**
 * An entry hides an author only while its time lies ahead, so an expired one needs no removal. A
 * guest's key starts with "undefined:", which `ignoreRoutes` does not write for a signed-in user,
 * so guests see everything.
 */
const visibleTo = (c: Ctx, messages: Message[]): Message[] => {
  const caller = c.get('user')?.id;
  return messages.filter(({ userId }) => (chat.value.ignored.get(`${caller}:${userId}`) ?? 0) < Date.now());
};

/**
 * The one picture is offered under both sizes, and `picture` itself is left out of the record.
 */
const author = (c: Ctx, id: number) => {
  const { picture, ...person } = hubPerson(c, id);
  return { ...person, avatar: { 48: picture, 144: picture } };
};

/** Every tenth time comes without a zone, as the service does. */
const timeOf = ({ id, created }: Message) => (id % 10 === 7 ? created.slice(0, 19).replace('T', ' ') : created);

/**
 * The ampersand has to be replaced first. "a<b" becomes "a&lt;b"; in the other order the new
 * ampersand would be escaped again, giving "a&amp;lt;b".
 */
const cook = (text: string) =>
  `<p>${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('\n', '<br>')}</p>`;

/**
 * Adds two sources: `otherReactions` holds bare counts, `reactions` holds the ids of users. Three
 * from the first and two users in the second give a count of 5. The last filter is needed because
 * `react` leaves an empty set behind when the last user takes a reaction back.
 */
const reactionsOf = (c: Ctx, { otherReactions, reactions }: Message) => {
  const caller = c.get('user')?.id ?? 0;
  const emojis = new Set([...Object.keys(otherReactions), ...reactions.keys()]);
  return [...emojis]
    .map((emoji) => ({
      emoji,
      count: (otherReactions[emoji] ?? 0) + (reactions.get(emoji)?.size ?? 0),
      reacted: reactions.get(emoji)?.has(caller) ?? false,
      emoji_icon: '',
    }))
    .filter(({ count }) => count > 0);
};

/**
 * `lostReplies` raises the count without there being messages to show: four replies and two lost
 * ones give 6. The Set keeps the order of first appearance, so the participants are the first
 * three different authors.
 */
const threadOf = (c: Ctx, message: Message, replies: Message[]) => {
  const last = replies.at(-1);
  const count = replies.length + (message.lostReplies ?? 0);
  return {
    id: message.id,
    reply_count: count,
    title: '',
    preview: last && {
      last_reply_id: String(last.id),
      last_reply_user: author(c, last.userId),
      last_reply_created_at: timeOf(last),
      last_reply_excerpt: last.text.slice(0, 80),
      participant_users: [...new Set(replies.map(({ userId }) => userId))].slice(0, 3).map((id) => author(c, id)),
      reply_count: count,
    },
  };
};

/**
 * `all` must hold the replies too, as the thread and the last reply are searched there. `answer`
 * passes the list without ignored authors, so their replies are neither counted nor previewed. A
 * `coinSlug` that finds no asset just leaves `coin_info` out.
 */
const recordOf = (c: Ctx, message: Message, all: Message[]) => {
  const replies = all.filter(({ replyTo }) => replyTo === message.id);
  const last = replies.at(-1);
  const coin = message.coinSlug ? findAsset(message.coinSlug) : undefined;
  return {
    id: message.id,
    message: message.text,
    cooked: cook(message.text),
    created_at: timeOf(message),
    chat_channel_id: message.channelId,
    user: author(c, message.userId),
    reactions: reactionsOf(c, message),
    thread: replies.length > 0 ? threadOf(c, message, replies) : null,
    content_info: {
      main_message: { message: message.text },
      ...(last && { reply_message: { message: last.text, link: `${origin(c)}/t/topic/${message.id}` } }),
      ...(coin && { coin_info: { id: coin.id, slug: coin.slug } }),
    },
    ...(message.replyTo && { in_reply_to: { id: message.replyTo } }),
  };
};

/** The newest messages, or those before the one that the caller names. */
const pageBefore = (c: Ctx, rows: Message[], size: number): Message[] => {
  const target = c.req.query('target_message_id');
  // The named message itself is not part of the page. An id that is not in the rows gives -1,
  // which ends in an empty page.
  const end = target ? rows.findIndex(({ id }) => String(id) === target) : rows.length;
  // Rows run from old to new, so a page is cut from the end: with the target at index 70 and a
  // size of 50, it holds 20 to 69. Both limits are kept at zero or above, since a negative one
  // would make `slice` count from the end.
  return rows.slice(Math.max(end - size, 0), Math.max(end, 0));
};

/**
 * Ignored authors are filtered out before the page is cut; doing it afterwards would leave pages
 * short.
 */
const answer = (c: Ctx, rows: Message[], size: number): Response => {
  const all = visibleTo(c, messagesOf(c));
  return reply(
    c,
    pageBefore(c, visibleTo(c, rows), size).map((message) => recordOf(c, message, all)),
  );
};

const post = async (c: Ctx): Promise<Response> => {
  const messages = messagesOf(c);
  const body = await readBody(c);
  const text = textOf(body.message);
  if (!text) throw badRequest('پیام خالی است', 'The message is empty');
  // An id that matches no message in this channel is no error: the text is then posted as a
  // message of its own.
  const replyTo = messages.find(({ id }) => String(id) === textOf(body.in_reply_to_id));
  // Threads are one level deep. An answer to message 12, which itself answers 5, is stored with
  // `replyTo` 5, so it lands in the same thread.
  const message: Message = {
    id: chat.value.next++,
    channelId: Number(param(c, 'id')),
    userId: currentUser(c).id,
    text,
    created: new Date().toISOString(),
    otherReactions: {},
    reactions: new Map(),
    ...(replyTo && { replyTo: replyTo.replyTo ?? replyTo.id }),
    ...(body.coin_slug !== undefined && { coinSlug: textOf(body.coin_slug) }),
  };
  // Adding at the end keeps the newest message last, as `pageBefore` and the last reply of a
  // thread rely on.
  messages.push(message);
  return reply(c, { message_id: message.id });
};

/**
 * Only "remove" takes a reaction back; any other action adds one. Users are kept in a Set, so
 * reacting twice with the same emoji counts once.
 */
const react = async (c: Ctx): Promise<Response> => {
  const message = messagesOf(c).find(({ id }) => String(id) === param(c, 'messageId'));
  if (!message) throw notFound();
  const body = await readBody(c);
  const emoji = textOf(body.emoji);
  const users = message.reactions.get(emoji) ?? new Set<number>();
  if (body.react_action === 'remove') users.delete(currentUser(c).id);
  else users.add(currentUser(c).id);
  // Needed for the first use of an emoji, when the set was only just made and is not yet in the
  // map.
  message.reactions.set(emoji, users);
  return reply(c);
};

const SUMMARY_TEXT = 'بیشتر پیام‌های این ماه درباره نوسان کم، کارمزد برداشت و خرید پله‌ای بوده است.';
const REASONS = ['رشد حجم خرید', 'کاهش موجودی صرافی‌ها', 'خبرهای خوب شبکه'];
const WORRIES = ['کارمزد بالای شبکه', 'فروش دارندگان بزرگ'];

const coinSummary = (c: Ctx): Response => {
  const channelId = Number(param(c, 'id'));
  // Undoes the numbering of `channelOf` in coinRows.ts, where a coin's channel is 100 plus its id:
  // channel 107 belongs to asset 7. The two must change together.
  const [asset] = assetsOf([channelId - 100]);
  if (!asset || isSilent(channelId)) return reply(c, {});
  const isStable = asset.tags.includes('stablecoin');
  // Without a known price the levels are worked out from 1, so they stay numbers.
  const price = (isStable ? tomanAt(asset, now()) : priceAt(asset, now())) ?? 1;
  // Keeps three significant digits: a price of 64,250 and a factor of 1.1 give 70,675, sent as
  // 70,700.
  const level = (factor: number) => Number((price * factor).toPrecision(3));
  const texts = {
    short_summary: SUMMARY_TEXT,
    summary: `${SUMMARY_TEXT} چند نفر هم تحلیل گذاشته‌اند.`,
    updated_at: new Date().toISOString(),
  };
  // the service sends this summary in more than one shape
  if (asset.slug === 'ethereum') {
    return reply(c, {
      ...texts,
      sentiment: 'neutral',
      confidence: 0.72,
      pros: REASONS.map((text) => ({ text })),
      cons: WORRIES.map((text) => ({ text })),
      bullish_targets: [level(1.1), level(1.25)],
      bearish_supports: [level(0.9)],
    });
  }
  // Mood and percentage follow from the id, so they stay the same between requests: id 40 is
  // bullish, with 55 + 5 = 60.
  return reply(c, {
    ...texts,
    sentiment: asset.id % 3 === 0 ? 'bearish' : 'bullish',
    sentiment_percentage: 55 + (asset.id % 35),
    outlook: 'اگر حجم خرید حفظ شود، روند مثبت می‌ماند.',
    bullish_reasons: REASONS,
    bearish_reasons: WORRIES,
    bullish_targets: [
      { price: level(1.1), mentions: 14 },
      { price: level(1.3), mentions: 5 },
    ],
    bearish_supports: [{ price: level(0.92), mentions: 9 }],
  });
};

export const chatRoutes = (api: Api): void => {
  api.forAll('get', '/channels/:id/messages', (c) => {
    // A missing, zero or non-numeric size becomes 50, and 50 is also the most: 200 gives 50, 20
    // gives 20.
    const size = Math.min(Number(c.req.query('page_size')) || PAGE, PAGE);
    return answer(
      c,
      messagesOf(c).filter(({ replyTo }) => !replyTo),
      size,
    );
  });
  // Lists the replies alone, without the message that opened the thread.
  api.forAll('get', '/channels/:id/threads/:threadId', (c) =>
    answer(
      c,
      messagesOf(c).filter(({ replyTo }) => String(replyTo) === param(c, 'threadId')),
      THREAD_PAGE,
    ),
  );
  // Stores nothing: a thread goes by the id of its first message, so it is enough to check that
  // the message exists and send its id back.
  api.forUsers('post', '/channels/:id/threads', async (c) => {
    const wanted = textOf((await readBody(c)).original_message_id);
    const message = messagesOf(c).find(({ id }) => String(id) === wanted);
    if (!message) throw notFound();
    return reply(c, { id: message.id });
  });
  api.forUsers('post', '/channels/:id/messages', post);
  api.forUsers('post', '/channels/:id/react/:messageId', react);
  api.forUsers('post', '/channels/:id/report/:messageId', (c) => reply(c));
  api.forGuests('get', '/channels/:id/coin-summary', coinSummary);
  api.forGuests('get', '/channels/:id/exchange-summary', (c) =>
    reply(c, {
      updated_at: new Date().toISOString(),
      short_summary: 'کاربران از سرعت برداشت راضی‌اند و از کارمزد گله دارند.',
      summary: `${SUMMARY_TEXT} کاربران از سرعت برداشت راضی‌اند و از کارمزد گله دارند.`,
      strengths: ['برداشت سریع', 'پشتیبانی پاسخ‌گو'],
      complaints: ['کارمزد بالاتر از میانگین'],
      disclaimer: 'این خلاصه خودکار ساخته شده است و توصیه مالی نیست.',
    }),
  );
};

/** Hides an author's messages from the caller for a while; a path of the data API. */
export const ignoreRoutes = (api: Api): void => {
  // A later call for the same author replaces the earlier end time, whether that makes it longer
  // or shorter. "1w" hides the author for 7 × 86,400,000 = 604,800,000 ms from now.
  api.forUsers('post', '/profile/ignore-user/:username', async (c) => {
    const authorId = findPersonId(param(c, 'username'));
    if (!authorId) throw notFound();
    const days = IGNORE_DAYS[textOf((await readBody(c)).expiring_at)] ?? 1;
    chat.value.ignored.set(`${currentUser(c).id}:${authorId}`, Date.now() + days * DAY);
    return reply(c);
  });
};
