import { getPortraitWindow } from './portraitWindow';

const size = (width: number, height: number) => ({ width, height });

test.each([
  ['upright', size(400, 800), size(400, 820), size(400, 800)],
  ['lying', size(800, 400), size(420, 820), size(420, 780)],
  ['lying, on a screen that reports less than the window', size(800, 400), size(380, 800), size(400, 800)],
])('a window %s', (_case, window, screen, expected) => {
  expect(getPortraitWindow(window, screen)).toEqual(expected);
});
