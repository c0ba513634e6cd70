import { getLastReplyAge, getTagSymbols } from './rowTexts';

const now = Date.UTC(2027, 0, 1, 12);
const hoursAgo = (hours: number) => new Date(now - hours * 3_600_000).toISOString();

test.each([
  ['came a day later', 2, hoursAgo(30), hoursAgo(3), '3 hours ago'],
  ['came with the post', 2, hoursAgo(3), hoursAgo(2.1), ''],
  ['reads as old as the post', 2, hoursAgo(46), hoursAgo(25), ''],
  ['does not exist', 0, hoursAgo(30), hoursAgo(3), ''],
  ['followed a post of unknown age', 2, '', hoursAgo(3), ''],
])('the last reply %s', (_case, replies, createdAt, lastPostedAt, age) => {
  expect(getLastReplyAge({ replies, createdAt, lastPostedAt }, 'en', now)).toBe(age);
});

test('coins are read from the ends of tags, each once, without the current one', () => {
  const tags = ['bitcoin-btc', 'wrapped-BTC', 'the-open-network-ton', 'news', 'broken-', 'ethereum-eth'];
  expect(getTagSymbols(tags, 'ethereum-eth')).toEqual(['BTC', 'TON', 'NEWS']);
});
