import type { Query } from '@tanstack/react-query';

import { queryClient } from '../cache/queryClient';
import { perSession } from '../session/perSession';
import { type Patch, patchRecords } from './patchRecords';

type Change = {
  key: string;
  patch: Patch;
  /** The first element of the cache keys below which its record may be. Marks of the user's are nowhere else. */
  domain?: 'user' | 'public' | 'market';
};

type ShownChange = Required<Change> & {
  /** The number of the answer that ended it. */
  answer: number;
};

const getChanges = perSession(() => new Map<string, ShownChange>());
let answers = 0;

const patchQuery = (query: Query, patch: Patch) => {
  const data = patchRecords(query.state.data, patch);
  if (data === query.state.data) return false;
  // it stays as fresh or stale as it is
  query.setState({ data });
  return true;
};

/** Shows a change in every cached copy of its record. Gives the queries that hold one. */
export const showChange = ({ key, patch, domain = 'user' }: Change) => {
  getChanges().set(key, { key, patch, domain, answer: Infinity });
  return queryClient.getQueryCache().findAll({ queryKey: [domain], predicate: (query) => patchQuery(query, patch) });
};

/** The server has answered: what it is asked from now on is true again. */
export const endChange = (key: string) => {
  answers += 1;
  const change = getChanges().get(key);
  if (change) change.answer = answers;
};

const answersBefore = new WeakMap<Query, number>();

// A reply that was asked for before a change was answered may hold the former state, and so may the reply to another
// change that the app writes itself.
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated') return;
  const { query, action } = event;
  if (action.type === 'fetch') answersBefore.set(query, answers);
  // what was there when the request was sent comes back when it is withdrawn
  const isWithdrawn = action.type === 'setState' && action.state.fetchStatus === 'idle';
  if (action.type !== 'success' && !isWithdrawn) return;
  const isWritten = action.type === 'success' && action.manual;
  const before = isWritten ? answers : (answersBefore.get(query) ?? 0);
  const late = [...getChanges().values()].filter(
    ({ answer, domain }) => answer > before && domain === query.queryKey[0],
  );
  if (late.length) patchQuery(query, (record) => late.reduce((patched, { patch }) => patch(patched), record));
});
