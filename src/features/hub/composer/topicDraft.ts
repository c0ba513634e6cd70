import { readId, readList, readRecord, readText } from '@/data/requests/readers';
import { type DraftKind, textDraft } from '@/features/drafts';

export type KeptPicture = {
  /** Where it lies on the phone. */
  uri: string;
  /** The picture in the forum's markup, once it is there. */
  link?: string;
};

/** What the server proposes for a text. */
type Suggestion = { text: string; title: string; categoryId: number };

export type TopicDraft = {
  text: string;
  /** The user's own. Without it the suggested one counts, and so with the category. */
  title?: string;
  categoryId?: number;
  suggestion?: Suggestion;
  pictures: KeptPicture[];
};

const readPicture = (value: unknown): KeptPicture | undefined => {
  const { uri, link } = readRecord(value);
  return readText(uri) ? { uri: readText(uri), link: readText(link) || undefined } : undefined;
};

const readSuggestion = (value: unknown): Suggestion | undefined => {
  const { text, title, categoryId } = readRecord(value);
  const category = readId(categoryId);
  return readText(title) && category
    ? { text: readText(text), title: readText(title), categoryId: category }
    : undefined;
};

const getWords = (text: string) => text.trim().replace(/\s+/g, ' ');

/** What was suggested for another text counts no longer. */
export const dropOldSuggestion = (draft: TopicDraft): TopicDraft =>
  draft.suggestion && getWords(draft.suggestion.text) !== getWords(draft.text)
    ? { ...draft, suggestion: undefined }
    : draft;

export const topicDraft: DraftKind<TopicDraft> = {
  read: (stored) => {
    const { text, title, categoryId, suggestion, pictures } = readRecord(stored);
    return {
      text: readText(text),
      title: typeof title === 'string' ? title : undefined,
      categoryId: readId(categoryId),
      suggestion: readSuggestion(suggestion),
      pictures: readList(pictures, readPicture),
    };
  },
  join: (earlier, later) => ({
    text: textDraft.join(earlier.text, later.text),
    title: later.title ?? earlier.title,
    categoryId: later.categoryId ?? earlier.categoryId,
    suggestion: later.suggestion ?? earlier.suggestion,
    pictures: [...earlier.pictures, ...later.pictures],
  }),
};
