/*
 * Picks the palette for a background by its relative luminance.
 */
import { darkPalette, lightPalette } from '@/core/theme/palettes';

/**
 * Four digits are refused, because readChannels below doubles only the three-digit form.
 */
const hexColor = /^#(?:[\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i;

const readChannels = (color: string) => {
  // The length of 4 includes the hash: #fc0 becomes #ffcc00. A fourth pair, the opacity, is never
  // read.
  const digits = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
  return [1, 3, 5].map((start) => Number.parseInt(digits.slice(start, start + 2), 16) / 255);
};

/**
 * Undoes the sRGB curve, as the luminance weights hold for linear light. Pure red then gives
 * 0.2126 and gets the dark palette.
 */
const toLinear = (channel: number) => (channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4);

/** The palette that can be read on the colour, whatever theme the app shows. */
export const getBannerPalette = (color: string) => {
  const [red = 0, green = 0, blue = 0] = readChannels(color).map(toLinear);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue > 0.4 ? lightPalette : darkPalette;
};

/** The colours of a composed strip. */
export const getBannerColors = (background?: string | null) => {
  const isUsable = typeof background === 'string' && hexColor.test(background);
  return isUsable
    ? { background, palette: getBannerPalette(background) }
    : { background: lightPalette.COLOR_PRIMARY_LIGHT, palette: lightPalette };
};
