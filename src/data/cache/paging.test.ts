import { dedupeById, dropRepeatedPages, getIds, getNextPageParamFromMeta, pageAddsNewKeys } from './paging';

it.each([
  [{ current_page: '3', last_page: 3 }, undefined],
  [{ current_page: 2, last_page: 3, total: 1 }, 3],
  [{ total: 45 }, 3],
  [{ total_ideas: '40' }, undefined],
  [{ total: null }, undefined],
  [{ current_page: 1, total: 'many' }, 3],
  [undefined, 3],
])('finds the page after two with 40 items: %j', (meta, next) => {
  expect(getNextPageParamFromMeta({ meta, pageCount: 2, itemCount: 40, pageLength: 20 })).toBe(next);
});

it('ends a list without figures at an empty page', () => {
  expect(getNextPageParamFromMeta({ meta: undefined, pageCount: 3, itemCount: 40, pageLength: 0 })).toBeUndefined();
});

it('keeps the first of the items with the same id', () => {
  const items = [{ id: 1 }, { id: '1' }, { name: 'x' }, { id: 2 }, { id: null }];
  expect(dedupeById(items)).toEqual([{ id: 1 }, { name: 'x' }, { id: 2 }, { id: null }]);
});

it.each([
  [[{ id: 1 }, { id: 3 }], true],
  [[{ id: '2' }, { id: 1 }], false],
  [[{ name: 'without id' }], false],
  [[], false],
])('tells whether a page brings something new: %j', (page, isNew) => {
  expect(pageAddsNewKeys(getIds(page), [['1'], ['2']])).toBe(isNew);
});

it('leaves out a page that repeats the ones before it, with its advertisement', () => {
  const ad = { title: 'buy' };
  const pages = [[ad], [ad, { id: 1 }], [{ id: 1 }, ad], [ad, { id: 1 }, { id: 2 }]];
  expect(dropRepeatedPages(pages, getIds)).toEqual([pages[0], pages[1], pages[3]]);
});
