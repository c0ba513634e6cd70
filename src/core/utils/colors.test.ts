import { colorToHexWithOpacity } from './colors';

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
