/*
 * Checks which banners count as showable and which address a press opens. Each banner goes through
 * readStickyBanner first, so the rows also cover fields of the wrong kind.
 */
import { getStickyBannerTarget, isRenderableStickyBanner } from './content';
import { readStickyBanner } from './models';

const picture = 'https://a.test/1.gif';

// The flag decides which fields count. The text 'true' is not read as a flag, so that row is
// judged as a composed strip, and its valid picture address does not help.
test.each<[string, unknown, boolean]>([
  ['nothing', null, false],
  ['fields of other kinds', { is_gif: 1, gif: [], title: {}, button_text: 5, logo_url: true }, false],
  ['a picture', { is_gif: true, gif: ` ${picture} ` }, true],
  ['a picture of another scheme', { is_gif: true, gif: 'ftp://a.test/1.gif' }, false],
  ['a picture address with a space inside', { is_gif: true, gif: 'https://a.test/1 2.gif' }, false],
  ['a picture without the flag', { is_gif: 'true', gif: picture }, false],
  ['nothing but a logo', { logo_url: 'HTTP://a.test/logo' }, true],
  ['an empty title beside a button', { title: ' ', button_text: 'Go' }, true],
  ['empty texts', { title: ' ', button_text: '' }, false],
])('%s', (_name, banner, isShown) => {
  expect(isRenderableStickyBanner(readStickyBanner(banner))).toBe(isShown);
});

// An empty destination gives way to image_url, but a single space does not: it is chosen as the
// destination and then fails the address check.
test.each<[string, object, string | undefined]>([
  ['its destination, trimmed', { banner_destination: ' https://a.test ', image_url: picture }, 'https://a.test'],
  ['the other address when there is no destination', { banner_destination: '', image_url: picture }, picture],
  ['nothing when the destination is no address', { banner_destination: ' ', image_url: picture }, undefined],
])('a press opens %s', (_name, banner, target) => {
  expect(getStickyBannerTarget(readStickyBanner(banner))).toBe(target);
});
