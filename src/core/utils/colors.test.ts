/*
 * Checks colour parsing with a new opacity, and the shifting of a colour until it stands out from
 * its ground, through exact expected texts.
 */
import { colorToHexWithOpacity, standOut } from './colors';

// The colour's own alpha is ignored, opacity is held to 0 to 1 and channels to 255. Half of 255 is
// 127.5, rounded to 128, hence "80".
test.each([
  ['#0F766E', 0.5, '#0f766e80'],
  ['#abc', 1, '#aabbccff'],
  ['abcd', 1, '#aabbccff'],
  ['#0F766E2E', 1.5, '#0f766eff'],
  [' White ', -1, '#ffffff00'],
  ['rgba(255, 0, 0, 0.3)', 0.5, '#ff000080'],
  ['rgb( 300 ,0,0)', 1, '#ff0000ff'],
])('%s at %s is %s', (color, opacity, hex) => {
  expect(colorToHexWithOpacity(color, opacity)).toBe(hex);
});

test.each(['transparent', '', '#12345'])('"%s" gives opaque black and says so', (color) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(colorToHexWithOpacity(color, 0.5)).toBe('#000000FF');
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test.each([
  ['a bright colour on black', '#f7931a', '#181818', 4.5, '#f7931a'],
  ['a dark colour on black', '#1d2f6f', '#181818', 3, 'rgb(97, 109, 154)'],
  ['white on white', '#fff', '#FFFFFF', 4.5, 'rgb(102, 102, 102)'],
  ['no colour', 'transparent', '#181818', 3, 'transparent'],
])('%s', (_what, color, ground, contrast, seen) => expect(standOut(color, ground, contrast)).toBe(seen));

test('a ground of some transparency counts as it looks on its surface', () => {
  expect(standOut('#35E889', '#4FD17C26', 4.5, '#181818')).toBe('#35E889');
  // One step of a tenth towards black is enough: 135 becomes 122 and 90 becomes 81.
  expect(standOut('#00875A', '#00875A1a', 4.5, '#FFFFFF')).toBe('rgb(0, 122, 81)');
});
