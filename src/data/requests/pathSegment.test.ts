import { pathSegment } from './pathSegment';

it.each([
  ['طلا', '%D8%B7%D9%84%D8%A7'],
  ['a/b?c', 'a%2Fb%3Fc'],
  [7, '7'],
  ['usd.x', 'usd.x'],
  ['..', '%252E%252E'],
  ['.', '%252E'],
])('%s stays one segment of the path', (name, segment) => {
  expect(pathSegment(name)).toBe(segment);
  expect(new URL(`https://site.example/app/news/${segment}/x`).pathname).toBe(`/app/news/${segment}/x`);
});
