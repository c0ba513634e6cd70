import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import { moveWriting, noteWriter } from '@/data/publishing/writing';

import { draftListeners, readDraft, writeDraft } from './drafts';
import type { DraftKind } from './kinds';
import { getUnnamedUser, GUEST, useWriter } from './useWriter';

/**
 * A state for what somebody writes about a subject. It is theirs alone, and there again after whatever closes the page,
 * ends the sign-in or the app, until it is set to nothing. That works for closed pages, too.
 */
export const useDraft = <Draft>(subject: string, { read, join }: DraftKind<Draft>) => {
  const writer = useWriter();
  const owner = useRef(writer);
  const stored = useSyncExternalStore(draftListeners.subscribe, () => readDraft(owner.current, subject));

  const takeOver = () => {
    for (const unnamed of [owner.current, getUnnamedUser()]) {
      const begun = typeof unnamed === 'string' && unnamed !== writer ? readDraft(unnamed, subject) : undefined;
      if (begun === undefined) continue;
      const own = readDraft(writer, subject);
      if (own === undefined) moveWriting(subject, unnamed, writer);
      writeDraft(writer, subject, join(read(own), read(begun)));
      writeDraft(unnamed, subject, undefined);
    }
    owner.current = writer;
    draftListeners.tell();
  };
  const settle = useEffectEvent(() => {
    // a sign-in that has ended leaves the page to its writer, who is about to come back
    const isLeft = writer === GUEST || (typeof owner.current === 'number' && typeof writer === 'string');
    if (!isLeft) takeOver();
    noteWriter(subject, owner.current);
  });
  useEffect(() => settle(), [writer, subject]);

  const change = (next: (current: Draft) => Draft) => {
    const draft = next(read(readDraft(owner.current, subject)));
    const isEmpty = JSON.stringify(draft) === JSON.stringify(read(undefined));
    writeDraft(owner.current, subject, isEmpty ? undefined : draft);
  };

  return [read(stored), change] as const;
};
