import { getHubTopicKey, readHubRows } from './models';

const author = { id: 0, username: 'mina', name: 'Mina' };

test.each([
  ['a post', { id: 7 }, 'post:7'],
  ['a contributor, whatever id the row has', { id: 7, total_score: 10, user: author }, 'featured:0'],
  ['a contributor known by name only', { total_score: 10, user: { username: 'mina' } }, 'featured:mina'],
  ['a post whose score is a text', { id: 'reply-7', total_score: '10', user: author }, 'post:reply-7'],
])('%s has a key of its own', (_row, sent, key) => {
  expect(readHubRows([sent]).map(getHubTopicKey)).toEqual([key]);
});

test('rows without identity are dropped, a reply without rows is a failure', () => {
  expect(readHubRows([null, 5, {}, { total_score: 3, user: { name: 'Nobody' } }, { id: 1 }])).toHaveLength(1);
  expect(() => readHubRows({ error: 'none' })).toThrow('Invalid hub response');
});

test('fields of a wrong kind are absent, and a reply carries the title of its topic', () => {
  const [row] = readHubRows([
    { id: 1, post_number: 2, topic: { title: 'Topic' }, tags: 'btc', views: '12', user: { ...author, can_follow: 1 } },
  ]);
  expect(row).toMatchObject({ isReply: true, title: 'Topic', tags: [], views: 12, replies: undefined });
  expect(row?.author).toEqual({ ...author, avatar: undefined, canFollow: undefined, isFollowed: undefined });
});

test('titles and excerpts are read as the HTML that they are', () => {
  const [row] = readHubRows([
    { id: 1, fancy_title: 'A &amp; B &lt; C', excerpt: 'BTC<ETH &hellip; &#1583;&zwnj;&bogus;' },
  ]);
  expect(row).toMatchObject({ title: 'A & B < C', excerpt: 'BTC<ETH … د\u200C&bogus;' });
});
