import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { storage } from '@/core/storage/storage';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { readId, readRecord, readText } from '@/data/requests/readers';

import type { FinishedTopic } from './draft';

const DRAFT = 'topic_draft';

const nothing: FinishedTopic = { title: '', text: '', categoryId: 0 };

const readDraft = (subject: string): FinishedTopic => {
  const stored = readRecord(readCachedJson(DRAFT));
  if (stored.subject !== subject) return nothing;
  return { title: readText(stored.title), text: readText(stored.text), categoryId: readId(stored.categoryId) ?? 0 };
};

/**
 * What is being written about a subject. Phones end apps that are away for long, and a page is soon left by mistake: the
 * texts are there again when it opens.
 */
export const useDraft = (subject: string) => {
  const [topic, setTopic] = useState(() => readDraft(subject));

  const keep = useEffectEvent(() => {
    if (topic.text || topic.title) writeUserJson(DRAFT, { subject, ...topic });
    else if (readDraft(subject) !== nothing) storage.remove(DRAFT);
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') keep();
    });
    return () => {
      subscription.remove();
      keep();
    };
  }, []);

  return {
    topic,
    change: (changes: Partial<FinishedTopic>) => setTopic((former) => ({ ...former, ...changes })),
    discard: () => setTopic(nothing),
  };
};
