import { queryClient } from '@/data/cache/queryClient';

import { readArticlePage } from './articles/models';
import { readNewsPage } from './breaking/models';
import { changeReaction } from './changeReaction';
import { type Votes, withReaction } from './reactions';

jest.mock('./api');

const getVotes = (name: string) =>
  queryClient.getQueryData<{ pages: { rows: Votes[] }[] }>(['user', name])?.pages[0]?.rows[0];

const unvoted: Votes = { likes: 3, dislikes: 1 };

test.each<[Votes, Votes['reaction'], Votes]>([
  [unvoted, 'like', { likes: 4, dislikes: 1, reaction: 'like' }],
  [unvoted, 'dislike', { likes: 3, dislikes: 2, reaction: 'dislike' }],
  [{ likes: 3, dislikes: 1, reaction: 'dislike' }, 'like', { likes: 4, dislikes: 0, reaction: 'like' }],
  [{ likes: 3, dislikes: 0, reaction: 'like' }, undefined, { likes: 2, dislikes: 0, reaction: undefined }],
  [{ likes: 0, dislikes: 0, reaction: 'like' }, undefined, { likes: 0, dislikes: 0, reaction: undefined }],
])('%j and then %s', (votes, reaction, expected) => {
  expect(withReaction(votes, reaction)).toEqual(expected);
});

test('a like on a piece of news shows in all lists of news, and on no article with the same ids', async () => {
  const data = [{ id: 7, entity_id: 7, likes: 3 }];
  const lists = { feed: readNewsPage({ data }), coin: readNewsPage({ data }), articles: readArticlePage({ data }) };
  for (const [name, page] of Object.entries(lists)) queryClient.setQueryData(['user', name], { pages: [page] });
  await changeReaction({ id: { kind: 'news', id: 7, entityId: 7 }, former: null, value: 'like' });
  expect(['feed', 'coin'].map(getVotes)).toMatchObject([
    { likes: 4, reaction: 'like' },
    { likes: 4, reaction: 'like' },
  ]);
  expect(getVotes('articles')).toMatchObject({ likes: 3, reaction: undefined });
  queryClient.clear();
});
