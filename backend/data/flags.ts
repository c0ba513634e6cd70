/**
 * Draws flags from short codes. A flag is a list of layers, each with a letter for its shape and
 * letters for its colours, and the SVG pieces are joined in that order, so later layers cover
 * earlier ones. All shapes share the same square of 128, which lets them be combined freely. The
 * result is bare content without an svg element, so the caller has to wrap it.
 */
const COLORS: Record<string, string> = {
  r: '#d52b3a',
  w: '#ffffff',
  b: '#1f4fa8',
  n: '#14265f',
  l: '#4aa5de',
  g: '#1b8a4b',
  k: '#25282c',
  y: '#f9c81f',
  o: '#f08a2c',
  m: '#8a1538',
};

/**
 * Flags in a few letters: layers between semicolons, colours by letter.
 * h, v: stripes · f: one field · n: Nordic cross · p: plus (centre cross) · x: diagonal cross · c: canton · l: band at the left
 * t: triangle at the left · d: diamond · o: disc · s: star · i: crescent · e: ring of dots
 */
const FLAGS: Record<string, string> = {
  USD: 'h rwrwrwr;c b;S w',
  EUR: 'f b;e y',
  GBP: 'f n;x w;x r;p w;p r',
  AED: 'h gwk;l r',
  TRY: 'f r;i w',
  IRT: 'h gwr;o r',
  CAD: 'v rwwr;s r',
  AUD: 'f n;c r;s w',
  CNY: 'f r;S y',
  CHF: 'f r;P w',
  RUB: 'h wbr',
  IQD: 'h rwk;s g',
  KWD: 'h gwr;t k',
  OMR: 'h wrg;l r',
  QAR: 'v wmmm',
  SAR: 'f g;b w',
  BHD: 'v wrrr',
  JPY: 'f w;O r',
  KRW: 'f w;O r;u b',
  INR: 'h owg;o b',
  PKR: 'v wggg;i w',
  AFN: 'v krg;o w',
  AMD: 'h rbo',
  AZN: 'h lrg;i w',
  GEL: 'f w;p r',
  TMT: 'f g;l m;i w',
  TJS: 'h rwg;s y',
  UZS: 'h lwg;I w',
  KZT: 'f l;O y',
  KGS: 'f r;O y',
  SYP: 'h gwk;s r',
  LBP: 'h rwwr;s g',
  JOD: 'h kwg;t r',
  EGP: 'h rwk;s y',
  SEK: 'n by',
  NOK: 'n rw;N b',
  DKK: 'n rw',
  PLN: 'h wr',
  CZK: 'h wr;t b',
  HUF: 'h rwg',
  RON: 'v byr',
  BGN: 'h wgr',
  UAH: 'h ly',
  BYN: 'h rrg;l w',
  THB: 'h rwbbwr',
  MYR: 'h rwrwrwr;c n;S y',
  SGD: 'h rw;I w',
  HKD: 'f r;s w',
  TWD: 'f r;c b;S w',
  IDR: 'h rw',
  VND: 'f r;s y',
  PHP: 'h br;t w',
  NZD: 'f n;c r;s r',
  BRL: 'f g;d y;o b',
  MXN: 'v gwr;o g',
  ARS: 'h lwl;o y',
  ZAR: 'h rwb;t g',
  NGN: 'v gwg',
  MAD: 'f r;s g',
  BAM: 'f b;t y',
};

const rect = (x: number, y: number, width: number, height: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${color}"/>`;
const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/**
 * Ten corners, 36 degrees apart and starting at the top, switch between the full radius and 0.42
 * of it, which gives five points.
 */
const star = (x: number, y: number, radius: number, color: string): string => {
  const points = Array.from({ length: 10 }, (_, index) => {
    const reach = index % 2 ? radius * 0.42 : radius;
    const angle = (index * Math.PI) / 5 - Math.PI / 2;
    return `${(x + reach * Math.cos(angle)).toFixed(1)},${(y + reach * Math.sin(angle)).toFixed(1)}`;
  });
  return `<polygon points="${points.join(' ')}" fill="${color}"/>`;
};

/**
 * Two arcs between the same two tips: a wide one to the left and a tighter one back, with the star
 * in the opening. The tips are 1.6 sizes apart, so the inner radius of 0.82 must not drop below
 * 0.8, or the arc could not span them as drawn.
 */
const crescent = (x: number, y: number, size: number, color: string) =>
  `<path d="M${x + size * 0.5} ${y - size * 0.8}a${size} ${size} 0 1 0 0 ${size * 1.6}a${size * 0.82} ${size * 0.82} 0 1 1 0 -${size * 1.6}z" fill="${color}"/>` +
  star(x + size * 0.75, y, size * 0.42, color);

/**
 * Case matters: capitals are variants of another size or place, such as O for a larger disc or S
 * for a small star at the upper left. A shape takes the colours it needs and ignores further ones.
 */
const shapes: Record<string, (colors: string[]) => string> = {
  // 129 instead of 128 makes neighbours overlap so that no seam shows: three stripes start 42.67
  // apart and are 43 high. The last one reaches past the edge, where the picture cuts it off.
  h: (colors) => colors.map((color, i) => rect(0, (i * 128) / colors.length, 128, 129 / colors.length, color)).join(''),
  v: (colors) => colors.map((color, i) => rect((i * 128) / colors.length, 0, 129 / colors.length, 128, color)).join(''),
  f: ([color = '']) => rect(0, 0, 128, 128, color),
  // The upright bar stands left of the centre, from 36 to 58. N lays a bar of 10 in the middle of
  // this one of 22, which leaves an edge of 6 on both sides.
  n: ([field = '', cross = '']) =>
    rect(0, 0, 128, 128, field) + rect(36, 0, 22, 128, cross) + rect(0, 53, 128, 22, cross),
  N: ([cross = '']) => rect(42, 0, 10, 128, cross) + rect(0, 59, 128, 10, cross),
  p: ([color = '']) => {
    // White is wider so that it can serve as an edge: in GBP the red cross of 20 on the white one
    // of 34 leaves 7 on each side. The diagonal cross does the same with 24 and 9.
    const width = color === COLORS.w ? 34 : 20;
    return rect(64 - width / 2, 0, width, 128, color) + rect(0, 64 - width / 2, 128, width, color);
  },
  P: ([color = '']) => rect(52, 28, 24, 72, color) + rect(28, 52, 72, 24, color),
  x: ([color = '']) =>
    `<path d="M0 0L128 128M128 0L0 128" stroke="${color}" stroke-width="${color === COLORS.w ? 24 : 9}"/>`,
  c: ([color = '']) => rect(0, 0, 66, 64, color),
  l: ([color = '']) => rect(0, 0, 38, 128, color),
  t: ([color = '']) => `<polygon points="0,0 62,64 0,128" fill="${color}"/>`,
  d: ([color = '']) => `<polygon points="64,18 116,64 64,110 12,64" fill="${color}"/>`,
  o: ([color = '']) => disc(64, 64, 17, color),
  O: ([color = '']) => disc(64, 64, 32, color),
  u: ([color = '']) => `<path d="M32 64a32 32 0 0 0 64 0a16 16 0 0 0 -32 0a16 16 0 0 1 -32 0" fill="${color}"/>`,
  b: ([color = '']) => rect(30, 50, 68, 12, color) + rect(40, 74, 48, 5, color),
  s: ([color = '']) => star(64, 66, 24, color),
  S: ([color = '']) => star(42, 40, 18, color),
  i: ([color = '']) => crescent(54, 64, 26, color),
  I: ([color = '']) => crescent(42, 36, 16, color),
  e: ([color = '']) =>
    Array.from({ length: 12 }, (_, i) =>
      star(64 + 38 * Math.sin((i * Math.PI) / 6), 64 + 38 * Math.cos((i * Math.PI) / 6), 8, color),
    ).join(''),
};

/** The content of a flag in a square of 128. */
export const flagOf = (code: string): string | undefined => {
  // For an unknown code the whole chain stops and gives undefined, which assetLogo takes as the
  // sign to draw something else.
  return FLAGS[code]
    ?.split(';')
    .map((layer) => {
      const [shape = '', colors = ''] = layer.split(' ');
      // A shape letter that is not listed draws nothing and leaves the other layers intact. For
      // SEK, n by becomes a blue field with a yellow cross.
      return shapes[shape]?.(Array.from(colors, (letter) => COLORS[letter] ?? '')) ?? '';
    })
    .join('');
};
