import { changeOwner } from '@/data/session/owner';

import { getVotes, react, type Votes, withReaction } from './reactions';

const unvoted: Votes = { likes: 3, dislikes: 1 };

test.each<[Votes, Votes['reaction'], Votes]>([
  [unvoted, 'like', { likes: 4, dislikes: 1, reaction: 'like' }],
  [unvoted, 'dislike', { likes: 3, dislikes: 2, reaction: 'dislike' }],
  [{ likes: 3, dislikes: 1, reaction: 'dislike' }, 'like', { likes: 4, dislikes: 0, reaction: 'like' }],
  [{ likes: 3, dislikes: 0, reaction: 'like' }, undefined, { likes: 2, dislikes: 0, reaction: undefined }],
])('%j and then %s', (votes, reaction, expected) => {
  expect(withReaction(votes, reaction)).toEqual(expected);
});

test('a vote shows once it is taken, and no other one is sent meanwhile', async () => {
  const record = { entityId: 1, ...unvoted };
  const taken = react(record, 'like', async () => {
    await expect(react(record, 'dislike', () => Promise.resolve())).resolves.toBe(false);
    expect(getVotes(record)).toBe(record);
  });
  await expect(taken).resolves.toBe(true);
  expect(getVotes(record)).toEqual({ likes: 4, dislikes: 1, reaction: 'like' });
});

test('a vote shows in every copy of the record, until others have voted or the user leaves', async () => {
  const listed = { entityId: 3, ...unvoted };
  const read = { entityId: 3, likes: 4, dislikes: 1, reaction: 'like' } as const;
  await react(read, 'dislike', () => Promise.resolve());
  const votes = { likes: 3, dislikes: 2, reaction: 'dislike' };
  expect([listed, read].map(getVotes)).toEqual([votes, votes]);

  const fetchedAnew = { ...listed, likes: 9 };
  expect(getVotes(fetchedAnew)).toBe(fetchedAnew);
  await changeOwner();
  expect(getVotes(listed)).toBe(listed);
});

test('a refused vote changes nothing', async () => {
  const record = { entityId: 2, ...unvoted };
  await expect(react(record, 'like', () => Promise.reject(new Error('refused')))).rejects.toThrow('refused');
  expect(getVotes(record)).toBe(record);
});
