/*
 * Holds the hub's topics in one shared list and serves them as feeds, filtered lists, single
 * topics and search documents. Reading handlers sort or filter a copy of the list, cut out a page
 * and turn each topic into a row with topicRow, which adds the author, tags, coins and reply
 * count. createTopic appends to the same list, so a new topic shows up in the next request.
 * Pictures are uploaded separately beforehand and reach a topic only as a link within its text.
 */
import { assetsOf } from './coinRows.ts';
import { commentCount } from './comments.ts';
import { findAsset } from './data/assets.ts';
import { people } from './data/people.ts';
import { HOUR } from './data/prices.ts';
import { ANALYSIS, DISCUSSION, QUESTION, sampleTopics, type Topic, TUTORIAL } from './data/topics.ts';
import {
  type Api,
  badRequest,
  type Ctx,
  currentUser,
  notFound,
  origin,
  pageOf,
  param,
  readBody,
  reply,
  textOf,
} from './http.ts';
import { followedBy, hubUser, pointsOf, readSpan } from './hubPeople.ts';
import { storePicture } from './pictures.ts';
import { sample } from './samples.ts';
import { createTopicTag, readTag, topicTagOf } from './topicTags.ts';

export const PAGE = 20;

const topics = sample(sampleTopics);

/**
 * Compares the times as text, which is also their order in time as long as they are written the
 * way createTopic writes them. toSorted makes a copy, so the stored list keeps its order.
 */
export const newestFirst = () => topics.value.toSorted((a, b) => b.created.localeCompare(a.created));
/**
 * Drops Markdown pictures: "Look ![chart|800x600](/a.png)" becomes "Look".
 */
const plain = (text: string) => text.replaceAll(/!\[[^\]]*\]\([^)]*\)/g, '').trim();
/**
 * The ampersand must go first; otherwise the one in a fresh `&lt;` would be escaped again and show
 * up as text.
 */
const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
const pictureUrl = (c: Ctx, url: string) => (url.startsWith('/') ? origin(c) + url : url);

/**
 * Tags of the coins come first, then those given by the writer.
 */
const tagsOf = (topic: Topic): string[] => [...assetsOf(topic.coins).map(topicTagOf), ...topic.tags];

const thumbnails = (c: Ctx, topic: Topic) => {
  const { picture } = topic;
  // A picture of unknown size has width 0. Leaving here avoids a division by zero below, and the
  // undefined field vanishes from the JSON.
  if (!picture?.width) return undefined;
  const url = pictureUrl(c, picture.url);
  // Shrinks but does not enlarge: 1600x900 is announced as 800x450, while 400x300 stays as it is.
  // Both entries carry the same address.
  const scale = Math.min(800 / picture.width, 1);
  return [
    { max_width: null, width: picture.width, height: picture.height, url },
    { max_width: 800, width: Math.round(picture.width * scale), height: Math.round(picture.height * scale), url },
  ];
};

/**
 * The unread counters are added only for a signed-in caller, since spreading undefined adds
 * nothing. Topics whose id is divisible by 5 count all their replies as unread.
 */
export const topicRow = (c: Ctx, topic: Topic) => {
  const replies = commentCount('t', topic.id);
  return {
    id: topic.id,
    title: topic.title,
    fancy_title: escape(topic.title),
    post_number: 1,
    excerpt: escape(plain(topic.text)),
    post_url: `${origin(c)}/t/topic/${topic.id}`,
    image_url: topic.picture && pictureUrl(c, topic.picture.url),
    thumbnails: thumbnails(c, topic),
    category_id: topic.category,
    tags: tagsOf(topic).map((name) => ({ name })),
    coins: assetsOf(topic.coins).map(({ id, symbol }) => ({ id, symbol })),
    views: topic.views,
    like_count: topic.likes,
    reply_count: replies,
    created_at: topic.created,
    last_posted_at: topic.created,
    has_accepted_answer: topic.isAnswered ?? false,
    closed: topic.isClosed ?? false,
    user: hubUser(c, topic.userId),
    ...(c.get('user') && { unread_posts: topic.id % 5 === 0 ? replies : 0, new_posts: 0 }),
  };
};

/** A reply to a topic, as feeds show it. */
const replyRow = (c: Ctx, topic: Topic) => {
  // Takes the title and the thumbnails out of the row, because a reply names its topic in a nested
  // object. The rest is spread first, so that the reply's own id, excerpt and user win.
  const { title, fancy_title: fancyTitle, thumbnails: _none, ...row } = topicRow(c, topic);
  return {
    ...row,
    id: `reply-${topic.id}`,
    topic: { title, fancy_title: fancyTitle },
    post_number: 3,
    excerpt: 'با بخش اول موافقم، اما به نظرم باید به حجم معاملات روزهای آخر هفته هم نگاه کرد.',
    image_url: undefined,
    user: hubUser(c, people[topic.id % people.length]!.id),
  };
};

/**
 * Needs no sorting: pointsOf never rises from one place in `people` to the next, so the index
 * already gives the position.
 */
const leaders = (c: Ctx) => {
  const span = readSpan(c.req.query('period'));
  return people.map(({ id }, index) => ({ ...hubUser(c, id), total_score: pointsOf(id, span), position: index + 1 }));
};

/**
 * Likes divided by the age in hours plus 12: 24 likes score 2 on a brand-new topic and 1 after
 * twelve hours. The 12 also keeps the divisor above zero for a topic created just now.
 */
const heat = (topic: Topic) => topic.likes / ((Date.now() - Date.parse(topic.created)) / HOUR + 12);

const hotFeed = (c: Ctx): Response => {
  // The fifth of each six rows appears as a reply. This is decided before paging, so the pattern
  // runs on across page borders.
  const rows = topics.value
    .toSorted((a, b) => heat(b) - heat(a))
    .map((topic, index) => (index % 6 === 4 ? replyRow(c, topic) : topicRow(c, topic)));
  const page: object[] = pageOf(c, rows, PAGE);
  // Page 1 gets the first leader, page 2 the second. Past the last person the index finds nothing
  // and the page stays without a leader.
  const leader = leaders(c)[Number(c.req.query('page') ?? 1) - 1];
  // Needs at least eight rows, so that the leader stands between topics, in eighth place. It is
  // added after paging, so a full page has 21 entries and no topic is skipped.
  if (page.length > 7 && leader) {
    const { total_score: score, position, ...user } = leader;
    page.splice(7, 0, { id: `leader-${user.id}`, total_score: score, position, user });
  }
  return reply(c, page);
};

const personalFeed = (c: Ctx): Response => {
  const followed = followedBy(currentUser(c).id);
  const before = c.req.query('created_before');
  // Pages by time instead of number: the caller sends the time of the last topic it has. The
  // comparison is strict, so that topic does not come again.
  const rows = newestFirst().filter(({ userId, created }) => followed.has(userId) && (!before || created < before));
  return reply(
    c,
    rows.slice(0, PAGE).map((topic) => topicRow(c, topic)),
  );
};

/**
 * Without a tag each topic passes. The wanted tag goes through readTag, just as the tags of a new
 * topic do in createTopic.
 */
const hasTag = (topic: Topic, tag: string | undefined) => !tag || tagsOf(topic).includes(readTag(tag));

/** Reads `category:4,8,10 tags:bitcoin-btc order:latest_topic`. */
const flatTopics = (c: Ctx): Response => {
  // Each term becomes a key and its value, such as `category` and `4,8,10`; a repeated key keeps
  // its last value. Without a query neither filter has a value, so all topics are listed.
  const terms = new Map((c.req.query('q') ?? '').split(/\s+/).map((term) => term.split(':') as [string, string]));
  const categories = terms.get('category')?.split(',').map(Number);
  const rows = newestFirst().filter(
    (topic) => (!categories || categories.includes(topic.category)) && hasTag(topic, terms.get('tags')),
  );
  return reply(
    c,
    pageOf(c, rows, PAGE).map((topic) => topicRow(c, topic)),
  );
};

const ofCategory = (c: Ctx, category: number) =>
  newestFirst().filter((topic) => topic.category === category && hasTag(topic, c.req.query('tag')));

const ideas = (c: Ctx): Response => {
  const rows = ofCategory(c, ANALYSIS);
  const page = Number(c.req.query('page') ?? 1);
  const shown: object[] = pageOf(c, rows, PAGE).map((topic) => topicRow(c, topic));
  // Takes fourth place on the first page, and only if a topic follows it. As it goes in after
  // paging, later pages do not shift.
  if (page === 1 && shown.length > 3) {
    shown.splice(3, 0, {
      id: 'idea-ad',
      banner_destination: `${origin(c)}/landing/bitcoin/`,
      banner_url: `${origin(c)}/cr-yrne/img/scenes/720x300/idea-ad`,
      logo_url: `${origin(c)}/cr-yrne/img/badges/A/0e7490`,
      exchange_name: 'آوند',
      title: 'ایده‌ات را همین حالا معامله کن',
      description: 'کارمزد صفر برای اولین خرید',
      button_text: 'شروع',
    });
  }
  // The pinned topics are the third to fifth newest and remain in the normal rows too. The last
  // page is at least 1, even for an empty list; 41 topics make 3 pages.
  return reply(c, shown, {
    pinned: page === 1 && c.req.query('pinned') === 'true' ? rows.slice(2, 5).map((topic) => topicRow(c, topic)) : [],
    url: `${origin(c)}/t/topic/ideas`,
    current_page: page,
    last_page: Math.max(Math.ceil(rows.length / PAGE), 1),
  });
};

/** The text as HTML, its picture links as pictures. */
const cook = (c: Ctx, text: string): string => {
  // Escaping has to come before the pictures are put in, or their own tags would be escaped as
  // well. For `![chart|800x600](/a.png)` the name is "chart"; quotes are removed from it because
  // one would end the alt attribute early.
  const paragraphs = escape(text).replaceAll(
    /!\[([^|\]]*)[^\]]*\]\(([^)]*)\)/g,
    (_all, name: string, url: string) => `<img src="${pictureUrl(c, url)}" alt="${name.replaceAll('"', '')}">`,
  );
  // A run of line breaks counts as one border, so blank lines between paragraphs do not produce
  // empty ones.
  return paragraphs
    .split(/\n+/)
    .map((paragraph) => `<p>${paragraph}</p>`)
    .join('');
};

const topicDetail = (c: Ctx): Response => {
  // Ids are compared as text, so a path that is no number just finds nothing and ends in a 404.
  const topic = topics.value.find(({ id }) => String(id) === param(c, 'id'));
  if (!topic) throw notFound();
  const row = topicRow(c, topic);
  return reply(c, { ...row, topic_id: topic.id, cooked: cook(c, topic.text) });
};

const createTopic = async (c: Ctx): Promise<Response> => {
  const body = await readBody(c);
  const title = textOf(body.title);
  const text = textOf(body.raw);
  if (!title || !text) throw badRequest('عنوان و متن را بنویسید', 'Write a title and a text');
  // Anything but a list counts as no tags.
  const names = Array.isArray(body.tags) ? body.tags.map((tag) => readTag(textOf(tag))) : [];
  // Only the first picture link of the text becomes the topic's picture. `![chart|800x600,
  // 75%](/a.png)` yields the size "800x600" and the address "/a.png".
  const [, size, url] = /!\[[^|\]]*\|?([^,\]]*)[^\]]*\]\(([^)]*)\)/.exec(text) ?? [];
  // A link without a size gives 0 and 0, for which `thumbnails` returns nothing.
  const [width = 0, height = 0] = (size ?? '').split('x').map((part) => Number(part) || 0);
  const user = currentUser(c);
  // The new id is one above the highest in the list. A category that is missing, zero or not a
  // number becomes DISCUSSION.
  const topic: Topic = {
    id: Math.max(...topics.value.map(({ id }) => id)) + 1,
    title,
    text,
    userId: user.id,
    category: Number(body.category) || DISCUSSION,
    coins: [],
    tags: names,
    created: new Date().toISOString(),
    likes: 0,
    views: 1,
    ...(url && { picture: { url, width, height } }),
  };
  topics.value.push(topic);
  return reply(c, {
    topic_id: topic.id,
    user_id: user.id,
    post_url: `${origin(c)}/t/topic/${topic.id}`,
    username: user.login,
    created_at: topic.created,
  });
};

/**
 * The field must hold an uploaded file; text or nothing is refused. The returned path begins with
 * a slash, so pictureUrl can put the caller's origin before it once the link is part of a topic.
 */
export const uploadTopicPicture = async (c: Ctx): Promise<Response> => {
  const { files } = await readBody(c);
  if (!(files instanceof File)) throw badRequest('تصویری انتخاب نشده است', 'No picture was sent');
  const path = await storePicture(files);
  return reply(c, { original_filename: files.name, short_url: `/cr-yrne/img/${path}`, width: 1200, height: 800 });
};

export const topicDocuments = (c: Ctx) =>
  ofCategory(c, ANALYSIS).map((topic) => ({
    texts: [topic.title, topic.text],
    // A function, so the document is built only when it is asked for, while the texts are ready at
    // once. The `tag` of the request narrows the topics here too, through ofCategory.
    document: () => ({
      idea_id: topic.id,
      coins: assetsOf(topic.coins).map(({ id }) => ({ id })),
      title: topic.title,
      create_date: topic.created,
      image_url: topic.picture && pictureUrl(c, topic.picture.url),
      short_description: plain(topic.text),
      post_url: `${origin(c)}/t/topic/${topic.id}`,
    }),
  }));

export const hubRoutes = (api: Api): void => {
  api.forAll('get', '/topics/hot', hotFeed);
  api.forUsers('get', '/profile/feed', personalFeed);
  api.forAll('get', '/topics/flat-topics', flatTopics);
  for (const [path, category] of [
    ['discussion', DISCUSSION],
    ['questions', QUESTION],
    ['tutorial', TUTORIAL],
  ] as const) {
    api.forAll('get', `/topics/${path}`, (c) =>
      reply(
        c,
        pageOf(c, ofCategory(c, category), PAGE).map((topic) => topicRow(c, topic)),
      ),
    );
  }
  api.forAll('get', '/topics/ideas', ideas);
  api.forGuests('get', '/topics/ideas/leaderboard', (c) => reply(c, pageOf(c, leaders(c), PAGE)));
  // Must come after the fixed paths of one segment such as `/topics/hot`, since Hono would
  // otherwise take "hot" for an id.
  api.forAll('get', '/topics/:id', topicDetail);
  api.forUsers('post', '/topics/create-topic', createTopic);
  api.forUsers('post', '/n8n/create-topic-tag', async (c) => {
    // Only the values of the body count, so a list and an object with arbitrary keys work alike.
    const coins = Object.values(await readBody(c)) as { slug?: string }[];
    return reply(
      c,
      coins.map(({ slug }) => {
        const asset = findAsset(slug ?? '');
        // One unknown coin ends the whole request, without a partial answer.
        if (!asset) throw notFound();
        return { tag_id: createTopicTag(asset.slug, asset.symbol) };
      }),
    );
  });
  api.forUsers('post', '/n8n/topic-title-generator', async (c) => {
    const text = textOf((await readBody(c)).body);
    const title = text.split(/\s+/).slice(0, 7).join(' ');
    // A question mark anywhere in the text, Latin or Persian, makes it a question.
    return reply(c, { title, category_id: /[?؟]/.test(text) ? QUESTION : DISCUSSION });
  });
  api.forUsers('post', '/n8n/topic-images-validator', (c) => reply(c, { is_image_approved: true, message: '' }));
};
