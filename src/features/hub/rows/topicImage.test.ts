import { pickTopicImage } from './topicImage';

const size = (width: number | undefined, height: number | undefined) => [
  { max_width: null, width, height, url: 'full' },
];

test.each([
  ['square', size(1000, 1000), 1.3],
  ['broad', size(1000, 500), 2],
  ['very broad', size(3000, 1000), 2.2],
  ['of unknown size', size(undefined, undefined), 16 / 9],
  ['without other sizes', undefined, 16 / 9],
])('a picture that is %s', (_shape, thumbnails, ratio) => {
  expect(pickTopicImage('original', thumbnails)).toEqual({ uri: 'original', ratio });
});

test('the size for lists is shown; without an address there is no picture', () => {
  const thumbnails = [...size(800, 400), { max_width: 800, width: 800, height: 400, url: 'small' }];
  expect(pickTopicImage('original', thumbnails)?.uri).toBe('small');
  expect(pickTopicImage('', thumbnails)).toBeUndefined();
});
