import { readId, readList, readRecord, readText } from '@/data/requests/readers';
import { type DraftKind, textDraft } from '@/features/drafts';

export type KeptPicture = {
  /** Where it lies on the phone. */
  uri: string;
  /** The picture in the forum's markup, once it is there. */
  link?: string;
};

export type TopicDraft = {
  text: string;
  /** The user's own. Without it the suggested one counts, and so with the category. */
  title?: string;
  categoryId?: number;
  pictures: KeptPicture[];
};

const readPicture = (value: unknown): KeptPicture | undefined => {
  const { uri, link } = readRecord(value);
  return readText(uri) ? { uri: readText(uri), link: readText(link) || undefined } : undefined;
};

export const topicDraft: DraftKind<TopicDraft> = {
  read: (stored) => {
    const { text, title, categoryId, pictures } = readRecord(stored);
    return {
      text: readText(text),
      title: typeof title === 'string' ? title : undefined,
      categoryId: readId(categoryId),
      pictures: readList(pictures, readPicture),
    };
  },
  join: (earlier, later) => ({
    text: textDraft.join(earlier.text, later.text),
    title: later.title ?? earlier.title,
    categoryId: later.categoryId ?? earlier.categoryId,
    pictures: [...earlier.pictures, ...later.pictures],
  }),
};
