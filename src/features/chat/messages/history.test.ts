/*
 * Checks how chat histories are read, ordered, extended and changed, without a server or a cache.
 * Raw entries made by `sent` pass through `readChatMessages`, so the tests start from what the
 * real reader yields. Many of them compare with `toBe`, because an unchanged message or history
 * has to stay the same object for the list to skip drawing it.
 */
import { findMisread } from '@/data/testing/spoilt';

import { beginHistory, changeMessage, type ChatHistory, continueHistory } from './history';
import { type ChatMessage, readChatMessages } from './models';
import { addPost, addReply } from './posts';

/**
 * A two-digit id is also the second of sending: 11 is sent at 10:00:11, so a higher id means a
 * newer message. Tests about times pass their own.
 */
const sent = (id: number | string, created_at: unknown = `2026-05-01T10:00:${id}Z`) => ({
  id,
  created_at,
  content_info: { main_message: { message: `No. ${id}` } },
  reactions: [{ emoji: 'heart', count: 2, reacted: false }],
});
/**
 * Takes ids in any order; sorting is left to the history.
 */
const read = (...ids: (number | string)[]) => readChatMessages(ids.map((id) => sent(id)));
const listIds = ({ messages }: ChatHistory) => messages.map(({ id }) => id);
/**
 * The history runs from newest to oldest, so this is the last one. It needs a history that is not
 * empty.
 */
const oldestOf = ({ messages }: ChatHistory) => messages.at(-1) as ChatMessage;

// The filled entry has an author and a thread, so that nested values are checked too. Of the four
// entries in the second list only the one with id 11 is kept, while data that is no list at all
// throws.
test('takes over nothing of a wrong kind, and no message without an id', () => {
  const author = { id: 4, username: 'mina', name: 'Mina', avatar: { 48: 'https://images.test/4.png' } };
  const preview = { last_reply_id: '9', last_reply_user: author, participant_users: [author] };
  const thread = { id: 't3', reply_count: 2, preview };
  expect(findMisread(readChatMessages, [{ ...sent('m1'), user: author, thread, cooked: '<p>' }])).toEqual([]);
  expect(readChatMessages([sent(11), null, {}, sent('')])).toHaveLength(1);
  expect(() => readChatMessages({ message: 'none' })).toThrow('Invalid chat history');
});

// A time that cannot be read becomes NaN, and the comparison then falls through to the ids.
// Fractions are cut off, so 10:00:00.700 does not put message 1 before message 3.
test.each([
  ['in any form', [sent(1, 'soon'), sent(2, '2026-05-01 10:00:00'), sent(3, '2026-05-01T10:00:01Z'), sent(3)]],
  [
    'of one second',
    [sent(1, '2026-05-01T10:00:00.700Z'), sent(2, '2026-05-01 10:00:00'), sent(3, '2026-05-01 10:00:00')],
  ],
  ['of which one cannot be read', [sent(1), sent(2, 'soon'), sent(3)]],
])('orders by times %s', (_what, page) => {
  // The first case holds id 3 twice and still expects it once.
  expect(listIds(beginHistory(readChatMessages(page)))).toEqual([3, 2, 1]);
});

// A `createdAt` of 0 makes the post look far older than the rest. It stays on top because
// `continueHistory` sorts the new page alone and appends it, and never sorts what is held.
test('what a phone with a late clock writes stays the newest, and older pages go on below', () => {
  const post = { id: 15, text: 'Hi', author: { username: 'mina', name: 'Mina' }, createdAt: 0 };
  const written = addPost(beginHistory(read(13, 14)), post, { channelId: 7 });
  expect(listIds(continueHistory(written, oldestOf(written), read(11, 12)))).toEqual([15, 14, 13, 12, 11]);
});

// Message 13 has no thread at first, so the reply 14 makes one with a count of 1. The second time
// its last reply is 14 already, and 14 >= 14 returns the same object.
test('what a pull has brought already is neither shown nor counted twice', () => {
  const post = { id: 14, text: 'Hi', author: { username: 'mina', name: 'Mina' }, createdAt: 0 };
  const held = beginHistory(read(13, 14));
  expect(addPost(held, post, { channelId: 7 })).toBe(held);
  const answered = addReply(oldestOf(held), post, 3);
  expect(answered.thread?.replyCount).toBe(1);
  expect(addReply(answered, post, 3)).toBe(answered);
});

// The new page lacks 11, so 11 is gone. Message 12 is equal in content and keeps its former
// object, whereas 13 has lost its reactions and must show that.
test('a refresh keeps every unchanged message the same object', () => {
  const before = beginHistory(read(11, 12, 13));
  const after = beginHistory(
    [...read(12), ...readChatMessages([{ ...sent(13), reactions: [] }]), ...read(14)],
    before.messages,
  );
  expect(listIds(after)).toEqual([14, 13, 12]);
  expect(after.messages[2]).toBe(before.messages[1]);
  expect(after.messages[1]?.reactions).toEqual([]);
});

// The second page overlaps at 13, which is not repeated, and 11 and 12 are new, so there may be
// more. A page with just 11 adds nothing and ends the history, as an empty first page does.
test('goes on until a page brings nothing new', () => {
  const first = beginHistory(read(13, 14));
  const second = continueHistory(first, oldestOf(first), read(11, 12, 13));
  expect(second).toMatchObject({ hasOlder: true });
  expect(listIds(second)).toEqual([14, 13, 12, 11]);
  expect(continueHistory(second, oldestOf(second), read(11))).toEqual({ ...second, hasOlder: false });
  expect(beginHistory([]).hasOlder).toBe(false);
});

// The page was asked for below 11, but the history now ends at 31, so it would leave a gap.
test('a page that was asked for before a refresh changes nothing', () => {
  const former = beginHistory(read(11, 12));
  const current = beginHistory(read(31, 32));
  expect(continueHistory(current, oldestOf(former), read(9, 10))).toBe(current);
});

// Ids are compared as strings, so '11' finds 11. For 99 nothing is found, the change is not
// called, and the history itself comes back.
test('a change touches its own message only, also when the id was sent in another form', () => {
  const history = beginHistory(read(11, 12));
  const changed = changeMessage(history, '11', (message) => ({ ...message, text: 'New' }));
  expect(changed.messages.map(({ text }) => text)).toEqual(['No. 12', 'New']);
  expect(changed.messages[0]).toBe(history.messages[0]);
  expect(changeMessage(history, 99, () => oldestOf(history))).toBe(history);
});
