import { readId, readRecord, readText } from '@/data/requests/readers';
import { type HubTopic, readHubTopic } from '@/features/hub';

/** An analysis with its whole text. */
export type Idea = HubTopic & {
  /** HTML */
  html: string;
  imageUrl: string;
  /** The topic that holds the comments. */
  topicId?: number;
};

/** Null for a reply without one. */
export const readIdea = (value: unknown): Idea | null => {
  const sent = readRecord(value);
  const topic = readHubTopic(sent);
  if (topic.id === undefined) return null;
  return { ...topic, html: readText(sent.cooked), imageUrl: readText(sent.image_url), topicId: readId(sent.topic_id) };
};
