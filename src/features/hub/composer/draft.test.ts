import { findDraftProblem, findTopicProblem, writeMarkup } from './draft';

const long = 'x'.repeat(150);
const [uploading, uploaded] = [{ state: 'uploading' }, { state: 'uploaded' }] as const;

test.each([
  ['spaces only', { text: ' '.repeat(150) }, 'موضوع را وارد کنید'],
  ['too short', { text: 'x'.repeat(149) }, 'حداقل ۱۵۰ کاراکتر باید وارد کنید'],
  ['a topic without pictures', { text: long }, undefined],
  ['an analysis without pictures', { text: long, isIdea: true }, 'حداقل یک عکس باید انتخاب شود'],
  ['its picture on the way', { text: long, isIdea: true, pictures: [uploading] }, 'حداقل یک عکس باید کامل آپلود شود'],
  ['one picture there', { text: long, isIdea: true, pictures: [uploading, uploaded] }, undefined],
])('a draft: %s', (_case, draft, problem) => {
  expect(findDraftProblem({ isIdea: false, pictures: [], ...draft })).toBe(problem);
});

const finished = { title: 'Title', text: long, categoryId: 4 };

test.each([
  ['complete', {}, undefined],
  ['no title', { title: ' ' }, 'عنوان را وارد کنید'],
  ['shortened', { text: 'x'.repeat(120) }, 'حداقل ۱۵۰ کاراکتر باید وارد کنید'],
  ['no category', { categoryId: 0 }, 'دسته‌بندی را وارد کنید'],
  ['an analysis without pictures', { categoryId: 9 }, 'حداقل یک عکس باید انتخاب شود'],
])('a finished topic: %s', (_case, changes, problem) => {
  expect(findTopicProblem({ ...finished, ...changes }, 0)).toBe(problem);
});

test('the text goes out with the pictures that have arrived', () => {
  expect(writeMarkup('text', [{ link: '![a](1)' }, {}, { link: '![b](2)' }])).toBe('text ![a](1) ![b](2)');
  expect(writeMarkup('text', [])).toBe('text ');
});
