import { readArticleDetail, readArticlePage } from './articles/models';
import { readNewsPage } from './breaking/models';
import { getNextNewsPage } from './paging';

test('reads news field by field and tells advertisements by their logo, even an empty one', () => {
  const { rows, pinned } = readNewsPage({
    data: [
      { id: 5, title: 7, likes: '12', create_date: '1700000000', user_reaction: 'love', topic_id: 0 },
      { logo_url: null, banner_destination: 'https://ad.example/' },
      { title: 'nobody knows its id' },
      'none',
    ],
    meta: { pinned_breaknews: 'none' },
  });
  expect(rows).toMatchObject([
    { id: 5, title: '', likes: 12, dislikes: 0, createdAt: 1_700_000_000_000, reaction: undefined, topicId: undefined },
    { ad: { destination: 'https://ad.example/', logoUrl: '' } },
  ]);
  expect(rows).toHaveLength(2);
  expect(pinned).toEqual([]);
});

test('a reply without a list is an empty page', () => {
  const body = { status: 'success', meta: {} };
  expect(readNewsPage({ data: body }).rows).toEqual([]);
  expect(readArticlePage({ data: body }).rows).toEqual([]);
});

test('tells advertisements among articles by their destination', () => {
  const { rows } = readArticlePage({
    data: [
      { id: 1, logo_url: 'x' },
      { id: 2, banner_destination: '' },
    ],
  });
  expect(rows.map(({ ad }) => Boolean(ad))).toEqual([false, true]);
});

test.each(['2024-05-01T10:00:00', '2024-05-01 10:00:00', '2024-05-01T13:30:00+03:30'])(
  'an article of %s came at ten in Greenwich',
  (time) => {
    const article = readArticleDetail({ post_title: 'a', post_date_gmt: time });
    expect(article?.publishedAt).toBe(Date.UTC(2024, 4, 1, 10));
  },
);

const pageOf = (ids: (number | undefined)[], total?: number) => ({
  ...readNewsPage({ data: ids.map((id) => (id === undefined ? { logo_url: null } : { id })) }),
  meta: { total_news: total, current_page: 1, last_page: 1 },
});

test.each([
  ['more are announced', [pageOf([1, 2], 5), pageOf([3, 4], 5)], 3],
  ['all have come', [pageOf([1, 2], 4), pageOf([3, 4], 4)], undefined],
  ['one came twice', [pageOf([1, 2], 4), pageOf([2, 3], 4)], 3],
  ['nothing is announced', [pageOf([1, 2])], 2],
])('the next page of a coin’s news when %s', (_case, pages, next) => {
  expect(getNextNewsPage(pages.at(-1)!, pages)).toBe(next);
});
