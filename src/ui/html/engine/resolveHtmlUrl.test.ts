import { resolveHtmlUrl } from './resolveHtmlUrl';

const page = 'https://site.example/news/2024/today?page=1#top';

test.each([
  ['HTTPS://a.example/x/../y', 'HTTPS://a.example/x/../y'],
  ['//cdn.example/a.png', 'https://cdn.example/a.png'],
  [' /a//b/./c/ ', 'https://site.example/a/b/c/'],
  ['../photo.jpg?w=1/2', 'https://site.example/news/photo.jpg?w=1/2'],
  ['../../../../up', 'https://site.example/up'],
  ['?page=2', 'https://site.example/news/2024/today?page=2'],
  ['#end', 'https://site.example/news/2024/today?page=1#end'],
  ['/بیت‌کوین', 'https://site.example/بیت‌کوین'],
  ['/price of\n  gold.png', 'https://site.example/price%20of%20%20gold.png'],
])('%s means %s', (address, expected) => {
  expect(resolveHtmlUrl(address, page)).toBe(expected);
});

test.each([
  'javascript:alert(1)',
  'JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,x',
  'file:///etc',
  'intent://x',
  'mailto:a@b.example',
  'https:/one',
  'http://',
  '///x',
  '\\\\host\\share',
  '',
])('%j is refused', (address) => {
  expect(resolveHtmlUrl(address, page)).toBeUndefined();
});

test('nothing relative resolves without a web page as its base', () => {
  expect(resolveHtmlUrl('/a', '')).toBeUndefined();
  expect(resolveHtmlUrl('/a', 'file:///home/')).toBeUndefined();
});
