import { createOwnAddressTest, notificationLink } from './link';
import { readNotification } from './models';

it.each([
  ['https://qevlora.app', true],
  ['https://QEVLORA.app/news?a=1#b', true],
  ['https://hub.qevlora.app:443/t/5', true],
  ['http://qevlora.app/news', false],
  ['https://qevlora.app:8443/news', false],
  ['https://qevlora.app/two words', false],
  ['https://qevlora.app\\@evil.example', false],
  ['https://qevlora.app@evil.example/', false],
  ['https://notqevlora.app/', false],
  ['https://qevlora.app.evil.example/', false],
])('%s is the site’s own: %s', (address, isOwn) => {
  expect(createOwnAddressTest('https://www.qevlora.app')(address)).toBe(isOwn);
});

const linkOf = (item: object) => notificationLink(readNotification(item)!);

it('leads to a new follower, but never past a refused address', () => {
  const follower = {
    id: 1,
    title: 'Ali',
    type: 'following',
    payload: { notification: { data: { display_username: 'ali reza' } } },
  };
  expect(linkOf(follower)).toMatch(/\/u\/ali%20reza$/);
  expect(linkOf({ ...follower, deepLink: 'https://elsewhere.example/' })).toBeUndefined();
});
