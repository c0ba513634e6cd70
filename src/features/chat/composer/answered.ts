import type { Numeric } from '@/data/coins/numeric';
import { readKey, readNumber, readRecord, readText } from '@/data/requests/readers';
import type { DraftKind } from '@/features/drafts';

import type { ChatMessage } from '../messages/models';

/** The message that is answered by what somebody writes. */
export type Answered = {
  id: Numeric;
  /** Of its replies, once there is one. */
  threadId?: Numeric;
  author: string;
  html: string;
  createdAt?: number;
};

export const toAnswered = ({ id, thread, author, html, createdAt }: ChatMessage): Answered => ({
  id,
  threadId: thread?.id,
  author: author?.name ?? '',
  html,
  createdAt,
});

/** Kept beside the text: alone it would turn from a reply into a message. */
export const answeredDraft: DraftKind<Answered | undefined> = {
  read: (stored) => {
    const { id, threadId, author, html, createdAt } = readRecord(stored);
    const key = readKey(id);
    if (key === undefined) return undefined;
    return {
      id: key,
      threadId: readKey(threadId),
      author: readText(author),
      html: readText(html),
      createdAt: readNumber(createdAt),
    };
  },
  join: (earlier, later) => later ?? earlier,
};
