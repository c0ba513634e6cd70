import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { storage } from '@/core/storage/storage';
import { isRefusal } from '@/data/requests/errors';
import { readKey, readRecord, readText } from '@/data/requests/readers';

/** What is published; `title` is empty where there is none. */
export type Words = {
  title: string;
  text: string;
  /** The newest that was there before, by its id: somebody may say the same twice. */
  after?: string | number;
};

/** Whether what has this id came after those words were first sent, as far as anybody knows. */
export const isNewer = (id: string | number, { after }: Words) => !(Number(id) <= Number(after));

type Publication<Reply> = {
  /** Of the draft. */
  subject: string;
  words: Words;
  send: () => Promise<Reply>;
  /** The reply that got lost, or what serves as one, when the server holds these words; else nothing. */
  find: (words: Words) => Promise<Reply | undefined>;
};

/** Publishes a text once, although answers get lost, the app is ended and the button is pressed again. */
export const publishOnce = async <Reply>({ subject, words, send, find }: Publication<Reply>): Promise<Reply> => {
  const key = `unanswered:${subject}`;
  const former = readRecord(readStoredJson(key));
  if (former.text === words.text) {
    const found = await find({ title: readText(former.title), text: words.text, after: readKey(former.after) });
    if (found !== undefined) {
      storage.remove(key);
      return found;
    }
  }

  writeStoredJson(key, words);
  try {
    const reply = await send();
    storage.remove(key);
    return reply;
  } catch (failure) {
    const found = isRefusal(failure) ? undefined : await find(words).catch(() => undefined);
    if (isRefusal(failure) || found !== undefined) storage.remove(key);
    if (found === undefined) throw failure;
    return found;
  }
};
