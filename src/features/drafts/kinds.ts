import { readText } from '@/data/requests/readers';

/** What is written in one place: a text, or a record of several fields. */
export type DraftKind<Draft> = {
  /** Field by field; an empty draft of `undefined`. */
  read: (stored: unknown) => Draft;
  /** Makes one of the two that meet when somebody signs in who has written there before. */
  join: (earlier: Draft, later: Draft) => Draft;
};

/** What is left of a text when it has been sent: somebody may have written on meanwhile. */
export const dropSent = (sent: string) => (current: string) =>
  current.startsWith(sent) ? current.slice(sent.length).trimStart() : current;

export const textDraft: DraftKind<string> = {
  read: readText,
  join: (...texts) => texts.filter(Boolean).join('\n'),
};
