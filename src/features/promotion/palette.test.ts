/*
 * Checks the palette chosen for a background and the fallback for unusable colours.
 */
import { darkPalette, lightPalette } from '@/core/theme/palettes';

import { getBannerColors } from './palette';

// The two greys stand on either side of the 0.4 limit: AA gives about 0.402, A9 about 0.397.
test.each([
  ['#AAAAAA', lightPalette],
  ['#A9A9A9', darkPalette],
  ['#fc0', lightPalette],
  ['#FF0000', darkPalette],
  ['#FFFFFF00', lightPalette],
])('what stands on %s can be read', (background, palette) => {
  expect(getBannerColors(background)).toEqual({ background, palette });
});

test.each(['red', '#ABCD', '', null, undefined])('the colour "%s" falls back to a light one', (background) => {
  expect(getBannerColors(background)).toEqual({ background: lightPalette.COLOR_PRIMARY_LIGHT, palette: lightPalette });
});
