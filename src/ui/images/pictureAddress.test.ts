import { findPictureAddress } from './pictureAddress';

const address = 'https://a.test/1.png';

const bury = (levels: number): unknown => (levels > 0 ? { inner: bury(levels - 1) } : { uri: address });

const circular: Record<string, unknown> = {};
circular.self = circular;

test.each([
  ['a text', address, address],
  ['a local file', 'file:///a.png', 'file:///a.png'],
  ['a text with another scheme', 'javascript:alert(1)', undefined],
  ['nothing', undefined, undefined],
  ['whole-number keys in rising order', { 288: `${address}?288`, 48: `${address}?48` }, `${address}?48`],
  ['an earlier record before a later text', { sizes: [null, { s: address }], uri: 'https://b.test' }, address],
  ['a record within reach', bury(7), address],
  ['a record out of reach', bury(8), undefined],
  ['a record that holds itself', circular, undefined],
])('%s', (_name, source, expected) => {
  expect(findPictureAddress(source)).toBe(expected);
});
