/**
 * Reads colours written as names, hex or rgb() into three channels, and builds two things on them:
 * a hex text with a given opacity, and a colour shifted until its contrast with the ground
 * suffices. readChannels throws on what it cannot read, and both exported functions catch that
 * with a fallback of their own.
 */
const names: Record<string, string> = {
  black: '#000000',
  white: '#ffffff',
  red: '#ff0000',
  green: '#00ff00',
  blue: '#0000ff',
  yellow: '#ffff00',
  cyan: '#00ffff',
  magenta: '#ff00ff',
  gray: '#808080',
  purple: '#800080',
  orange: '#ffa500',
  brown: '#a52a2a',
  pink: '#ffc0cb',
};

/**
 * Takes whole-number channels; an alpha is accepted but not captured, so it is dropped.
 */
const functional = /^rgba?\(\s*(\d+)\s*,\s*(\d+)\s*,\s*(\d+)\s*(?:,\s*[\d.]+\s*)?\)$/;

const readChannels = (color: string | undefined) => {
  if (!color) throw new Error('رنگ ورودی تعریف نشده است');
  const plain = color.trim().toLowerCase();
  const text = names[plain] ?? plain;
  const digits = /^#?([\da-f]{3,8})$/.exec(text)?.[1];
  if (digits) {
    if (digits.length === 5 || digits.length === 7) throw new Error('فرمت hex نامعتبر است');
    // Short forms double each digit, so "abc" becomes aa, bb, cc; a fourth pair, the alpha, is cut
    // off below.
    const pairs = digits.length < 5 ? digits.split('').map((digit) => digit + digit) : (digits.match(/../g) ?? []);
    return pairs.slice(0, 3).map((pair) => parseInt(pair, 16));
  }
  const channels = functional.exec(text);
  if (!channels) throw new Error('فرمت رنگ غیرقابل شناسایی است');
  return channels.slice(1).map((channel) => Math.min(255, Number(channel)));
};

/** The colour with this opacity (0 to 1) in place of its own. */
export const colorToHexWithOpacity = (color: string | undefined, opacity: number) => {
  try {
    const alpha = Math.round(Math.min(1, Math.max(0, opacity)) * 255);
    return `#${[...readChannels(color), alpha].map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
  } catch (error) {
    console.error('خطا در تبدیل رنگ:', error);
    return '#000000FF';
  }
};

const toLinear = (channel: number) => {
  const share = channel / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
};

const getLuminance = ([red = 0, green = 0, blue = 0]: number[]) =>
  0.2126 * toLinear(red) + 0.7152 * toLinear(green) + 0.0722 * toLinear(blue);

const getContrast = (one: number[], other: number[]) => {
  // Sorting makes the order of the arguments irrelevant and keeps the ratio at 1 or more, up to 21
  // for black and white.
  const [dark = 0, light = 0] = [getLuminance(one), getLuminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
};

const mix = (from: number[], to: number[], share: number) =>
  from.map((channel, place) => Math.round(channel + ((to[place] ?? channel) - channel) * share));

/** Of a colour with eight digits; others are opaque. */
const readOpacity = (color: string) => parseInt(/^#[\da-f]{6}([\da-f]{2})$/i.exec(color)?.[1] ?? 'ff', 16) / 255;

const STEPS = 10;

/**
 * A colour, brought nearer to white or black until it can be seen on the ground: 3 for lines, 4.5 for texts. A ground
 * that lets something shine through needs the surface below it.
 */
export const standOut = (color: string, ground: string, contrast: number, surface = ground) => {
  try {
    const own = readChannels(color);
    // What the eye sees behind the colour: a ground ending in "80" is blended about half and half
    // with its surface.
    const behind = mix(readChannels(surface), readChannels(ground), readOpacity(ground));
    if (getContrast(own, behind) >= contrast) return color;
    // At luminance 0.18 white reaches 1.05 / 0.23, about 4.57, and black 0.23 / 0.05 = 4.6, so the
    // chosen end can satisfy 4.5 on either side.
    const end = getLuminance(behind) < 0.18 ? 255 : 0;
    // Tries 10% to 90% of the way and stops at the first that suffices, staying close to the
    // original hue; the tenth step is the plain end below.
    for (let step = 1; step < STEPS; step++) {
      const mixed = mix(own, [end, end, end], step / STEPS);
      if (getContrast(mixed, behind) >= contrast) return `rgb(${mixed.join(', ')})`;
    }
    return `rgb(${end}, ${end}, ${end})`;
  } catch {
    return color;
  }
};
