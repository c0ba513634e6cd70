/*
 * Serves news items and articles as lists and single records, and takes the reactions of signed-in
 * users. Votes never change the likes stored with an item: they sit in one map by item id, and the
 * totals are added up whenever a record is built. News and articles share that map, so an id must
 * belong to just one of them. Lists also mix in advertisements, which are not part of the stored
 * data.
 */
import { commentCount } from './comments.ts';
import { type Article, type News, sampleArticles, sampleNews } from './data/news.ts';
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
import { sample } from './samples.ts';
import { whenUserLeaves } from './users.ts';

const PAGE = 20;

type Vote = 'like' | 'dislike';

export const news = sample(sampleNews);
export const articles = sample(sampleArticles);
/** Votes of signed-in users by news item or article. */
const votes = sample(() => new Map<number, Map<number, Vote>>());

// Totals are counted from this map, so the likes and dislikes of a leaving user vanish from the
// next reply on.
whenUserLeaves((userId) => {
  for (const given of votes.value.values()) given.delete(userId);
});

/**
 * Stores the empty map it creates on first use. Without that, the first vote on an item would be
 * set on a map that nobody keeps.
 */
const votesOf = (id: number) => {
  const given = votes.value.get(id) ?? new Map<number, Vote>();
  votes.value.set(id, given);
  return given;
};

/**
 * The inner map has one entry per user, so a user counts at most once for an item.
 */
const countOf = (id: number, vote: Vote) => [...votesOf(id).values()].filter((given) => given === vote).length;

/**
 * For a guest this returns no object, and spreading it adds no field. A signed-in user without a
 * vote gets an explicit null.
 */
const ownVote = (c: Ctx, id: number) => {
  const user = c.get('user');
  return user && { user_reaction: votesOf(id).get(user.id) ?? null };
};

/**
 * The size is part of the path in the form width, "x", height, which the scenes route splits
 * again.
 */
const picture = (c: Ctx, name: string, size = '720x400') => `${origin(c)}/cr-yrne/img/scenes/${size}/${name}`;

/**
 * Adds stored votes to the item's own numbers: 12 likes and 3 votes give 15.
 */
export const newsLikes = (item: News) => ({
  likes: item.likes + countOf(item.id, 'like'),
  dislikes: item.dislikes + countOf(item.id, 'dislike'),
});

const newsRecord = (c: Ctx, item: News) => {
  return {
    id: item.id,
    entity_id: item.id,
    title: item.title,
    thumbnail: item.hasPicture ? picture(c, `news-${item.id}`, '240x160') : null,
    image_url: item.hasPicture ? picture(c, `news-${item.id}`) : null,
    description: `<p>${item.summary}</p>`,
    formatted_description: item.html,
    link: `${origin(c)}/breaking/${encodeURIComponent(item.slug)}`,
    author: item.author,
    create_date: item.created,
    ...newsLikes(item),
    comment_count: commentCount('e', item.id),
    topic_id: item.topicId,
    ...ownVote(c, item.id),
  };
};

const newsAd = (c: Ctx, index: number) => ({
  logo_url: index === 1 ? null : `${origin(c)}/cr-yrne/img/badges/A/0e7490`,
  banner_destination: `${origin(c)}/landing/bitcoin/`,
  title: 'خرید و فروش رمزارز در صرافی آوند',
  button_text: 'مشاهده',
  thumbnail: picture(c, `news-ad-${index}`, '240x160'),
  image_url: picture(c, `news-ad-${index}`),
});

const sorts: Record<string, (a: News, b: News) => number> = {
  newest: (a, b) => b.created - a.created,
  // Compares totals including votes, so the order can shift as users react.
  most_liked: (a, b) => newsLikes(b).likes - newsLikes(a).likes,
  most_commented: (a, b) => commentCount('e', b.id) - commentCount('e', a.id),
};

const newsList = (c: Ctx): Response => {
  const coin = c.req.query('coin');
  const exchange = c.req.query('exchangeSlug');
  // When both filters are given, an item must match both. The sort works on a copy, so news.value
  // keeps its own order, which the pinned items below are cut from.
  const rows = news.value
    .filter((item) => (!coin || String(item.coinId) === coin) && (!exchange || item.exchangeSlug === exchange))
    .toSorted(sorts[c.req.query('sort') ?? ''] ?? sorts.newest);
  const pages: object[][] = [];
  for (let start = 0; start < rows.length; start += PAGE) {
    pages.push(rows.slice(start, start + PAGE).map((item) => newsRecord(c, item)));
  }
  // Advertisements appear only in the unfiltered list. One goes in as the fifth entry of the first
  // page, and two more form a page of their own at the end. With 45 items there are three pages of
  // news plus that one, so last_page is 4, while total_news stays 45.
  if (!coin && !exchange) {
    pages[0]?.splice(4, 0, newsAd(c, 0));
    pages.push([newsAd(c, 1), newsAd(c, 2)]);
  }
  const page = Number(c.req.query('page') ?? 1);
  // Pages count from 1, and one past the end gives an empty list. A filter that finds nothing
  // still reports one page.
  return reply(c, pages[page - 1] ?? [], {
    total_news: rows.length,
    pinned_breaknews:
      page === 1 && !coin && !exchange ? news.value.slice(7, 10).map((item) => newsRecord(c, item)) : [],
    current_page: page,
    last_page: Math.max(pages.length, 1),
  });
};

const voteNews = async (c: Ctx): Promise<Response> => {
  const item = news.value.find(({ id }) => String(id) === param(c, 'id'));
  if (!item) throw notFound();
  const kind = textOf((await readBody(c)).post_action_type);
  if (kind !== 'uptrend' && kind !== 'downtrend') throw badRequest('واکنش شناخته نشد', 'Unknown reaction');
  // A new vote replaces the old one, and sending the same vote again changes nothing. At 5 likes
  // and 2 dislikes, a user who switches from like to dislike brings them to 4 and 3.
  votesOf(item.id).set(currentUser(c).id, kind === 'uptrend' ? 'like' : 'dislike');
  return reply(c, newsLikes(item));
};

const articleLikes = (article: Article) => article.likes + countOf(article.id, 'like');

const articleRow = (c: Ctx, article: Article) => ({
  id: article.id,
  entity_id: article.id,
  title: article.title,
  image_url: picture(c, `article-${article.id}`),
  comment_count: commentCount('e', article.id),
  likes: articleLikes(article),
  create_date: article.created,
  share_link: `${origin(c)}/beginners/?article=${article.id}`,
  ...ownVote(c, article.id),
});

const articleDetail = (c: Ctx, article: Article) => ({
  id: article.id,
  post_title: article.title,
  content: article.html,
  img: picture(c, `article-${article.id}`),
  link: `${origin(c)}/beginners/?article=${article.id}`,
  topic_id: article.topicId,
  comment_count: commentCount('e', article.id),
  likes: articleLikes(article),
  post_date_gmt: article.created,
  create_date: article.created,
  author: article.author,
  author_avatar: `${origin(c)}/cr-yrne/img/users/Q`,
  ...ownVote(c, article.id),
});

/**
 * Throws when the id is unknown, so callers can use the result without a check.
 */
const articleOf = (c: Ctx): Article => {
  const article = articles.value.find(({ id }) => String(id) === param(c, 'id'));
  if (!article) throw notFound();
  return article;
};

const articleList = (c: Ctx): Response => {
  const page = Number(c.req.query('page') ?? 1);
  // Page 2 takes the entries from index 20 up to, but not including, 40.
  const rows = articles.value.slice((page - 1) * PAGE, page * PAGE).map((article) => articleRow(c, article));
  // The order of the spreads matters: the article row supplies the full set of fields, the
  // advertisement then overrides title and image, and the ids come last so they don't repeat those
  // of the real article. The list must hold at least one article.
  const ad = { ...articleRow(c, articles.value[0]!), ...newsAd(c, 0), id: 'ad-1', entity_id: 'ad-1' };
  return reply(c, page === 1 ? [...rows.slice(0, 5), ad, ...rows.slice(5)] : rows, {
    pinned_articles: page === 1 ? articles.value.slice(2, 4).map((article) => articleRow(c, article)) : [],
    current_page: page,
    last_page: Math.ceil(articles.value.length / PAGE),
  });
};

export const newsRoutes = (api: Api): void => {
  api.forAll('get', '/breaknews', newsList);
  // Accepts the id as well as the slug, which is what the link in a news record contains.
  api.forAll('get', '/breaknews/:id', (c) => {
    const item = news.value.find(({ id, slug }) => [String(id), slug].includes(param(c, 'id')));
    if (!item) throw notFound();
    return reply(c, newsRecord(c, item));
  });
  api.forUsers('post', '/breaknews/:id/reaction', voteNews);
  api.forAll('get', '/articles', articleList);
  api.forAll('get', '/articles/:id', (c) => reply(c, articleDetail(c, articleOf(c))));
  api.forUsers('post', '/articles/:id/reaction', (c) => {
    const article = articleOf(c);
    const given = votesOf(article.id);
    const { id } = currentUser(c);
    // Works as a switch: delete returns true if the user had a vote, which is then gone; otherwise
    // a like is set. Two calls in a row take 10 likes to 11 and back to 10.
    if (!given.delete(id)) given.set(id, 'like');
    return reply(c, { likes: articleLikes(article) });
  });
};
