import { getStickyBannerTarget, isRenderableStickyBanner } from './content';
import type { StickyBanner } from './models';

const picture = 'https://a.test/1.gif';

test.each<[string, StickyBanner | null | undefined, boolean]>([
  ['nothing', null, false],
  ['a picture', { is_gif: true, gif: ` ${picture} ` }, true],
  ['a picture of another scheme', { is_gif: true, gif: 'ftp://a.test/1.gif' }, false],
  ['a picture address with a space inside', { is_gif: true, gif: 'https://a.test/1 2.gif' }, false],
  ['a picture without the flag', { is_gif: 'true', gif: picture }, false],
  ['nothing but a logo', { logo_url: 'HTTP://a.test/logo' }, true],
  ['an empty title beside a button', { title: ' ', button_text: 'Go' }, true],
  ['empty texts', { title: ' ', button_text: '' }, false],
])('%s', (_name, banner, isShown) => {
  expect(isRenderableStickyBanner(banner)).toBe(isShown);
});

test.each<[string, StickyBanner, string | undefined]>([
  ['its destination, trimmed', { banner_destination: ' https://a.test ', image_url: picture }, 'https://a.test'],
  ['the other address when there is no destination', { banner_destination: '', image_url: picture }, picture],
  ['nothing when the destination is no address', { banner_destination: ' ', image_url: picture }, undefined],
])('a press opens %s', (_name, banner, target) => {
  expect(getStickyBannerTarget(banner)).toBe(target);
});
