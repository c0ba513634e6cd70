/*
 * Draws logos, avatars and scenes as SVG text. For an asset the type decides first: commodities
 * are drawn by slug and currencies by flag, while a few symbols have a drawn sign and the rest get
 * a badge with letters. Badges and signs share one round base. Avatars and scenes turn the name
 * into a number that seeds hue and shape, so no picture has to be stored.
 */
import type { Asset } from './asset.ts';
import { flagOf } from './flags.ts';
import { random } from './noise.ts';

/**
 * Text lands inside markup, where a raw angle bracket or ampersand would break the picture. One
 * pass replaces them all, so the ampersand of a new reference is not replaced again.
 */
const escape = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * A picture shown in a box of another shape is stretched to fill it, because the aspect ratio is
 * not kept.
 */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="none">${content}</svg>`;

const SHADE =
  '<defs><linearGradient id="g" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".16"/><stop offset="1" stop-color="#000" stop-opacity=".14"/></linearGradient></defs>';

/**
 * The second circle lays a translucent gradient over the flat colour, so one shade serves every
 * colour.
 */
const round = (color: string, content: string) =>
  svg(
    128,
    128,
    `${SHADE}<circle cx="64" cy="64" r="64" fill="${color}"/><circle cx="64" cy="64" r="64" fill="url(#g)"/>${content}`,
  );

/**
 * The baseline lies 0.36 of the font size below the centre, which puts capitals about in the
 * middle: size 50 gives y = 82.
 */
const label = (text: string, size: number, color = '#fff') =>
  `<text x="64" y="${64 + size * 0.36}" font-family="Vazirmatn, Helvetica, Arial, sans-serif" font-weight="700" font-size="${size}" fill="${color}" text-anchor="middle">${escape(text)}</text>`;

/**
 * Font size by number of letters: three get 44, and four or more share 35 because badge cuts the
 * text at four.
 */
const SIZES = [0, 68, 54, 44, 35];

/** A round badge with a few letters in the colour of what it stands for. */
export const badge = (text: string, color: string): string =>
  round(color, label(text.slice(0, 4), SIZES[Math.min(text.length, 4)]!));

const SIGNS: Record<string, string> = { DOGE: 'Ð', LTC: 'Ł', USDC: '$' };
const ETHER =
  '<path d="M64 20l27 45-27 16-27-16z" fill="#fff"/><path d="M64 20v61l27-16z" fill="#fff" opacity=".55"/><path d="M37 72l27 16 27-16-27 37z" fill="#fff" opacity=".85"/>';

const BITCOIN = `<g transform="rotate(13 64 64)">${label('B', 74)}<path d="M55 28v12M69 28v12M55 88v12M69 88v12" stroke="#fff" stroke-width="7"/></g>`;
const TETHER =
  '<path d="M36 34h56v14H71v52H57V48H36z" fill="#fff"/><ellipse cx="64" cy="62" rx="32" ry="7" fill="none" stroke="#fff" stroke-width="5"/>';
const DRAWN: Record<string, string> = { BTC: BITCOIN, ETH: ETHER, USDT: TETHER };

const METALS = {
  gold: ['#f6d365', '#c98a12', '#8a5a06', '#fbedc4'],
  silver: ['#eef2f6', '#a9b4c0', '#5f6b78', '#e3e9ef'],
} as const;

/**
 * The first match wins, so coin-1000 has to stand before coin-100, which it contains. In the gram
 * pattern the ^ binds to gram-coin alone.
 */
const COIN_MARKS: [slug: RegExp, mark: string][] = [
  [/^half/, '½'],
  [/^quarter/, '¼'],
  [/^gram-coin|coin-1000/, '1g'],
  [/coin-100/, '0.1'],
  [/coin-200/, '0.2'],
  [/coin-500/, '0.5'],
  [/18k/, '18'],
  [/24k/, '24'],
  [/premium/, '%'],
];

/** Coins as coins, everything else as a bar; fractions and carats are written on them. */
const metal = ({ slug }: Asset): string => {
  const [light, middle, dark, pale] = /silver|platinum|palladium/.test(slug) ? METALS.silver : METALS.gold;
  const mark = COIN_MARKS.find(([pattern]) => pattern.test(slug))?.[1];
  const fill = `<defs><linearGradient id="m" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${middle}"/></linearGradient></defs>`;
  if (slug.includes('coin')) {
    // A mark of three signs such as 0.1 gets the smaller 38 to fit inside the ring; coins without
    // a mark show a star.
    const face = mark
      ? label(mark, mark.length > 2 ? 38 : 50, dark)
      : `<path d="M64 36l8 19 20 2-15 13 5 20-18-11-18 11 5-20-15-13 20-2z" fill="${dark}"/>`;
    return svg(
      128,
      128,
      `${fill}<circle cx="64" cy="64" r="64" fill="${middle}"/><circle cx="64" cy="64" r="58" fill="url(#m)"/><circle cx="64" cy="64" r="47" fill="none" stroke="${dark}" stroke-width="3" stroke-dasharray="2 6" stroke-linecap="round"/>${face}`,
    );
  }
  const bar = `<path d="M42 46h44l18 42H24z" fill="url(#m)" stroke="${middle}" stroke-width="2"/><path d="M42 46h44l-5-10H47z" fill="${middle}"/>`;
  const text = mark ? `<g transform="translate(0 6)">${label(mark, 30, dark)}</g>` : '';
  return svg(128, 128, `${fill}<circle cx="64" cy="64" r="64" fill="${pale}"/>${bar}${text}`);
};

export const assetLogo = (asset: Asset): string => {
  if (asset.type === 'commodity') return metal(asset);
  const flag = asset.type === 'fiat' ? flagOf(asset.symbol) : undefined;
  // A currency code without a flag falls through to the drawn signs and the badge below.
  if (flag) {
    // Flags fill a square, so a circle clips them; the grey ring keeps a white field from merging
    // with a light page.
    return svg(
      128,
      128,
      `<defs><clipPath id="c"><circle cx="64" cy="64" r="64"/></clipPath></defs><g clip-path="url(#c)">${flag}</g><circle cx="64" cy="64" r="63" fill="none" stroke="#8a94a6" stroke-opacity=".45" stroke-width="2"/>`,
    );
  }
  const drawn = DRAWN[asset.symbol];
  return drawn ? round(asset.color, drawn) : badge(SIGNS[asset.symbol] ?? asset.symbol, asset.color);
};

/**
 * The | 0 keeps the sum a 32-bit integer at each letter, so long names do not lose precision. The
 * result can be negative. For the letter a it is 7 * 31 + 97 = 314.
 */
const seedOf = (text: string) => Array.from(text).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 7);
const hueOf = (text: string, turn = 0) => Math.floor(random(seedOf(text)) * 360 + turn) % 360;

export const avatar = (name: string): string => badge(name.slice(0, 1).toUpperCase(), `hsl(${hueOf(name)} 42% 46%)`);

const caption = (text: string, width: number, height: number) =>
  `<text x="${width / 2}" y="${height * 0.64}" font-family="Vazirmatn, Helvetica, Arial, sans-serif" font-weight="700" font-size="${height * 0.36}" fill="#fff" text-anchor="middle">${escape(text)}</text>`;

/** An abstract landscape for banners, news and stories; the same name always gives the same picture. */
export const scene = (name: string, width: number, height: number, text = ''): string => {
  // from green through blue to violet, so that any two look well beside each other
  const hue = 150 + Math.floor(random(seedOf(name)) * 130);
  const ridges = [0, 1, 2].map((layer) => {
    const points = Array.from({ length: 7 }, (_, i) => {
      // The layers sit at 50, 66 and 82 % of the height and sway by up to 13 % of it either way.
      const y = height * (0.5 + layer * 0.16 + (random(seedOf(name) + layer, i) - 0.5) * 0.26);
      return [(i * width) / 6, y] as const;
    });
    // slice(1) shifts the index, so points[i] is the point before this one. Both control points
    // lie halfway across, at the heights of the two ends, which makes the curve level at each
    // joint and leaves no corners.
    const curve = points.slice(1).map(([x, y], i) => {
      const [beforeX, beforeY] = points[i]!;
      const middle = (beforeX + x) / 2;
      return `C${middle} ${beforeY} ${middle} ${y} ${x} ${y}`;
    });
    // Lower ridges are painted later and darker, with a lightness of 42, 31 and 20 %, so they seem
    // nearer.
    return `<path d="M0 ${height}V${points[0]![1]}${curve.join('')}V${height}z" fill="hsl(${hue + 18} 48% ${42 - layer * 11}%)" opacity=".8"/>`;
  });
  const moon = `<circle cx="${width * 0.74}" cy="${height * 0.27}" r="${Math.min(width, height) * 0.11}" fill="#fff" opacity=".9"/>`;
  return svg(
    width,
    height,
    `<defs><linearGradient id="g" x1="0" y1="0" x2=".6" y2="1"><stop stop-color="hsl(${hue} 52% 66%)"/><stop offset="1" stop-color="hsl(${hue + 24} 50% 38%)"/></linearGradient></defs>
<rect width="${width}" height="${height}" fill="url(#g)"/>${text ? '' : moon}${ridges.join('')}${text && caption(text, width, height)}`,
  );
};
