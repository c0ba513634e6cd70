import { readFlag, readKey, readList, readNumber, readRecord, readText } from '@/data/requests/readers';
import { decodeEntities } from '@/ui/html/decodeEntities';
import { findPictureAddress } from '@/ui/images/pictureAddress';

import { pickTopicImage, type TopicImage } from './topicImage';

export type HubAuthor = {
  id?: number;
  /** By which requests and the public profile know them. */
  username: string;
  name: string;
  avatar?: string;
  /** As the signed-in user sees them; absent for guests. */
  canFollow?: boolean;
  isFollowed?: boolean;
};

/** A row of any of the hub's lists: a topic, a reply, or one of the contributors that the feeds mix in. */
export type HubTopic = {
  /** Every row but a contributor's has one. */
  id?: string | number;
  isReply: boolean;
  /** Of the topic that a reply belongs to, too. */
  title: string;
  excerpt: string;
  /** Its page in the hub. */
  url: string;
  image?: TopicImage;
  categoryId?: number;
  /** Names of tags; that of a coin ends with a hyphen and the coin's symbol. */
  tags: string[];
  coins: HubCoin[];
  views: number;
  likes: number;
  /** Absent when the server did not count them. */
  replies?: number;
  createdAt: string;
  lastPostedAt: string;
  hasNewPosts: boolean;
  isAnswered: boolean;
  isClosed: boolean;
  author?: HubAuthor;
  /** Only of contributors. */
  standing?: { score: number; position?: number };
};

type HubCoin = { id: number; symbol: string };

/** A page of a list. */
export type HubPage<Row = HubTopic> = { rows: Row[] };

const readFigure = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : undefined);

const readChoice = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

const readAuthor = (value: unknown): HubAuthor | undefined => {
  const sent = readRecord(value);
  const [id, username, name] = [readNumber(sent.id), readText(sent.username), readText(sent.name)];
  if (id === undefined && !username && !name) return undefined;
  return {
    id,
    username,
    name,
    avatar: findPictureAddress(sent.avatar),
    canFollow: readChoice(sent.can_follow),
    isFollowed: readChoice(sent.is_followed),
  };
};

const readCoin = (value: unknown): HubCoin | undefined => {
  const { id, symbol } = readRecord(value);
  const coinId = readNumber(id);
  return coinId === undefined ? undefined : { id: coinId, symbol: readText(symbol) };
};

const firstText = (...values: unknown[]) => values.map(readText).find(Boolean) ?? '';

export const readHubTopic = (value: unknown): HubTopic => {
  const sent = readRecord(value);
  const topic = readRecord(sent.topic);
  const score = readFigure(sent.total_score);
  return {
    id: readKey(sent.id),
    isReply: (readNumber(sent.post_number) ?? 1) > 1,
    title: decodeEntities(firstText(sent.fancy_title, topic.title, sent.title, topic.fancy_title)),
    excerpt: decodeEntities(readText(sent.excerpt)),
    url: firstText(sent.post_url, sent.url),
    image: pickTopicImage(sent.image_url, sent.thumbnails),
    categoryId: readFigure(sent.category_id),
    tags: readList(sent.tags, (tag) => readText(readRecord(tag).name) || undefined),
    coins: readList(sent.coins, readCoin),
    views: readNumber(sent.views) ?? 0,
    likes: readNumber(sent.like_count) ?? 0,
    replies: readNumber(sent.reply_count),
    createdAt: readText(sent.created_at),
    lastPostedAt: readText(sent.last_posted_at),
    hasNewPosts: (readNumber(sent.unread_posts) ?? 0) + (readNumber(sent.new_posts) ?? 0) > 0,
    isAnswered: readFlag(sent.has_accepted_answer),
    isClosed: readFlag(sent.closed),
    author: readAuthor(sent.user),
    standing: score === undefined ? undefined : { score, position: readFigure(sent.position) },
  };
};

/** By which a row is known in its list; undefined when the server sent nothing to know it by. */
export const getHubTopicKey = ({ standing, author, id }: HubTopic) => {
  if (!standing) return id === undefined ? undefined : `post:${id}`;
  const contributor = author?.id ?? (author?.username || undefined);
  return contributor === undefined ? undefined : `featured:${contributor}`;
};

/** The rows of a reply; one without identity could neither be told from others nor be listed once. */
export const readHubRows = (data: unknown): HubTopic[] => {
  if (!Array.isArray(data)) throw new Error('Invalid hub response');
  return data.map(readHubTopic).filter((row) => getHubTopicKey(row) !== undefined);
};
