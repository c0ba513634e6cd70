import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { storage } from '@/core/storage/storage';
import { createListeners } from '@/core/utils/listeners';
import { dropSnapshots } from '@/data/cache/snapshots';

import type { Writer } from './useWriter';

const drafts = new Map<string, unknown>();
export const draftListeners = createListeners();

const getKey = (writer: Writer, subject: string) => `draft:${writer}:${subject}`;

/** As stored; undefined where nothing is being written. */
export const readDraft = (writer: Writer, subject: string) => {
  const key = getKey(writer, subject);
  if (!drafts.has(key)) drafts.set(key, readStoredJson(key));
  return drafts.get(key);
};

export const writeDraft = (writer: Writer, subject: string, draft: unknown) => {
  const key = getKey(writer, subject);
  drafts.set(key, draft);
  if (draft === undefined) {
    storage.remove(key);
  } else if (!writeStoredJson(key, draft)) {
    // what the servers can send again makes room for what nobody can
    dropSnapshots();
    writeStoredJson(key, draft);
  }
  draftListeners.tell();
};
