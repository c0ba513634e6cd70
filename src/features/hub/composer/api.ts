import { newBaseURLV2 } from '@/data/requests/addresses';
import { errorHandler, UnreadableReply } from '@/data/requests/errors';
import { Form, Post, type RequestOptions } from '@/data/requests/http';
import { readFlag, readId, readList, readNumber, readRecord, readText } from '@/data/requests/readers';
import { openFormFile } from '@/platform/formFile';

import type { HubTopic } from '../rows/models';

type CoinTagRequest = { name: string; slug: string; symbol: string };

/** Gives a coin its tag in the hub; undefined when the reply names none. */
export const apiCreateTopicTag = async (coin: CoinTagRequest) => {
  const { data } = await Post({ url: '/n8n/create-topic-tag', body: [coin] }).promise;
  return readList(data, (tag) => readId(readRecord(tag).tag_id))[0];
};

/** A title and a category that fit the text; the title is empty when the server has none. */
export const apiGenerateTopicTitle = async (text: string) => {
  const { data } = await Post({ url: '/n8n/topic-title-generator', body: { body: text } }).promise;
  const { title, category_id: category } = readRecord(data);
  return { title: readText(title).trim(), categoryId: readId(category) };
};

type NewTopic = {
  title: string;
  /** In the forum's markup. */
  raw: string;
  category: number;
  tags: string[];
};

type CreatedTopic = Pick<HubTopic, 'id' | 'url' | 'createdAt' | 'author'>;

export const apiCreateTopic = async (topic: NewTopic): Promise<CreatedTopic> => {
  const { data } = await Post({ url: '/topics/create-topic', body: topic }).promise;
  const sent = readRecord(data);
  const id = readId(sent.topic_id);
  const username = readText(sent.username);
  if (!id) throw errorHandler(new UnreadableReply());
  return {
    id,
    url: readText(sent.post_url),
    createdAt: readText(sent.created_at),
    author: { id: readId(sent.user_id), username, name: username },
  };
};

const makeForm = async (field: string, uri: string) => {
  const formData = new FormData();
  formData.append(field, await openFormFile(uri, 'image/jpeg'));
  return formData;
};

/** Whether a picture may be shown in the hub, and if not, why. */
export const apiVerifyTopicImage = async (uri: string, signal: AbortSignal) => {
  const formData = await makeForm('image', uri);
  const { data } = await Form({ url: '/n8n/topic-images-validator', formData, signal }).promise;
  const { is_image_approved: isApproved, message } = readRecord(data);
  return { isApproved: readFlag(isApproved), message: readText(message) };
};

type Upload = { uri: string; signal: AbortSignal; progress: RequestOptions['progress'] };

/** Gives the picture as texts of the forum name it; undefined when the reply does not tell where it is. */
export const apiUploadTopicImage = async ({ uri, ...options }: Upload) => {
  const formData = await makeForm('files', uri);
  const { data } = await Form({ url: '/topics/upload', customBaseUrl: newBaseURLV2, formData, ...options }).promise;
  const { original_filename: name, short_url: address, width, height } = readRecord(data);
  if (!readText(address)) return undefined;
  return `![${readText(name)}|${readNumber(width) ?? ''}x${readNumber(height) ?? ''}, 100%](${readText(address)})`;
};
