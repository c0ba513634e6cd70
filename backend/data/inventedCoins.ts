/*
 * Builds a fixed set of made-up coins once, when the module loads. Word lists are combined into
 * 260 project names, 63 meme names and 12 tokenized stocks, then shuffled by seeded noise. The
 * place after the shuffle sets the seed of a coin and its size, so the early ones are the largest.
 * Symbols are handed out in that same order, with a shared set that keeps track of those in use.
 */
import { pick, random } from './noise.ts';
import { joined } from './words.ts';

type Invented = {
  slug: string;
  symbol: string;
  name: string;
  faName?: string;
  color: string;
  price: number;
  value: number;
  year: number;
  tags: string[];
};

const FIRST = [
  ['Aru', 'آرو'],
  ['Bela', 'بلا'],
  ['Cori', 'کوری'],
  ['Delo', 'دلو'],
  ['Ena', 'انا'],
  ['Fari', 'فری'],
  ['Gami', 'گامی'],
  ['Hexo', 'هگزو'],
  ['Ilo', 'ایلو'],
  ['Juno', 'جونو'],
  ['Kelu', 'کلو'],
  ['Lumo', 'لومو'],
  ['Miro', 'میرو'],
  ['Nuvo', 'نووو'],
  ['Oro', 'اورو'],
  ['Pavo', 'پاوو'],
  ['Quri', 'کوری'],
  ['Reva', 'روا'],
  ['Savi', 'ساوی'],
  ['Tolo', 'تولو'],
  ['Ura', 'اورا'],
  ['Vexa', 'وکسا'],
  ['Wari', 'واری'],
  ['Xeno', 'زنو'],
  ['Yari', 'یاری'],
  ['Zuma', 'زوما'],
] as const;

/**
 * A leading space makes a name of two words and must be in both scripts, as the Persian spelling
 * alone decides whether the halves are joined or simply put together.
 */
const SECOND = [
  ['Chain', 'چین', 'layer-1'],
  ['Swap', 'سواپ', 'defi'],
  ['Lend', 'لند', 'defi'],
  ['Net', 'نت', 'layer-2'],
  ['Pay', 'پی', 'payments'],
  [' Games', ' گیمز', 'gaming'],
  ['Mind', 'مایند', 'ai'],
  ['Vault', 'والت', 'storage'],
  [' Finance', ' فایننس', 'defi'],
  ['Lock', 'لاک', 'privacy'],
] as const;

const MOODS = [
  ['Sleepy', 'خواب‌آلود'],
  ['Dancing', 'رقصان'],
  ['Grumpy', 'بداخلاق'],
  ['Golden', 'طلایی'],
  ['Flying', 'پرنده'],
  ['Shy', 'خجالتی'],
  ['Turbo', 'توربو'],
] as const;

const ANIMALS = [
  ['Goat', 'بز'],
  ['Camel', 'شتر'],
  ['Hedgehog', 'جوجه‌تیغی'],
  ['Pigeon', 'کبوتر'],
  ['Donkey', 'الاغ'],
  ['Turtle', 'لاک‌پشت'],
  ['Otter', 'سمور'],
  ['Rooster', 'خروس'],
  ['Penguin', 'پنگوئن'],
] as const;

const COMPANIES = [
  ['Parand Steel', 'فولاد پرند'],
  ['Simorgh Air', 'هواپیمایی سیمرغ'],
  ['Northwind Energy', 'انرژی باد شمال'],
  ['Alborz Motors', 'خودروسازی البرز'],
  ['Blue Harbor Bank', 'بانک بندر آبی'],
  ['Kavir Solar', 'خورشیدی کویر'],
  ['Orchard Devices', 'ابزار باغستان'],
  ['Zagros Foods', 'غذای زاگرس'],
  ['Delta Chips', 'تراشه دلتا'],
  ['Maple Retail', 'فروشگاه افرا'],
  ['Caspian Shipping', 'کشتیرانی خزر'],
  ['Lighthouse Media', 'رسانه فانوس'],
] as const;

const COLORS = [
  '#2f6fed',
  '#0f9d8a',
  '#c2410c',
  '#7c3aed',
  '#be185d',
  '#0369a1',
  '#4d7c0f',
  '#b45309',
  '#475569',
  '#dc2626',
  '#0891b2',
  '#9333ea',
];

/**
 * A run of other characters becomes one hyphen, so "Aru Games" gives aru-games.
 */
const slugOf = (name: string) => name.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-');

/**
 * Takes the first free candidate and records it in taken, so the result depends on the coins named
 * before. Once SAVI is in use, SaviSwap tries SVIS next.
 */
const symbolOf = (name: string, taken: Set<string>): string => {
  const letters = name.toUpperCase().replaceAll(/[^A-Z]/g, '');
  const words = name.toUpperCase().split(' ');
  const tries = [
    letters.slice(0, 4),
    letters[0] + letters.slice(2, 5),
    words.map((word) => word.slice(0, 3)).join(''),
    letters.slice(0, 6),
  ];
  // With all four candidates in use, the full run of letters serves as the symbol.
  const symbol = tries.find((text) => !taken.has(text)) ?? letters;
  taken.add(symbol);
  return symbol;
};

const create = (): Invented[] => {
  // Price is a function because the seed is known only after the shuffle.
  const names: { name: string; faName: string; tags: string[]; price: (seed: number) => number }[] = [];
  FIRST.forEach(([first, faFirst]) => {
    SECOND.forEach(([second, faSecond, tag]) => {
      names.push({
        name: first + second,
        faName: faSecond.startsWith(' ') ? faFirst + faSecond : joined(faFirst, faSecond),
        tags: [tag],
        // The exponent runs from -3 to 2, so prices spread evenly over magnitudes from 0.001 up to
        // 100.
        price: (seed) => 10 ** (random(seed, 1) * 5 - 3),
      });
    });
  });
  for (const [mood, faMood] of MOODS) {
    for (const [animal, faAnimal] of ANIMALS) {
      names.push({
        name: `${mood} ${animal}`,
        faName: `${faAnimal} ${faMood}`,
        tags: ['memes'],
        // Meme coins are far cheaper, from 1e-10 up to 0.001.
        price: (seed) => 10 ** (random(seed, 1) * 7 - 10),
      });
    }
  }
  for (const [company, faCompany] of COMPANIES) {
    names.push({
      name: `${company} Tokenized Stock`,
      faName: `سهام توکنی ${faCompany}`,
      tags: ['tokenized-stock'],
      price: (seed) => 20 + random(seed, 1) * 500,
    });
  }
  const taken = new Set<string>();
  // Each entry draws its place from its index in names, so adding a word to a list reshuffles the
  // coins and changes their prices and symbols.
  const order = names
    .map((entry, index) => ({ entry, place: random(41, index) }))
    .toSorted((a, b) => a.place - b.place);
  return order.map(({ entry }, index) => {
    // The draws below use indexes 1 to 4 of this seed, one for each property, so that price,
    // color, value and year do not move together.
    const seed = 5000 + index;
    // The value shrinks by a factor of e every 32 places, varies by a fifth either way and never
    // falls below 20,000. Places 5, 42, 79 and so on go without a Persian name.
    return {
      slug: slugOf(entry.name),
      symbol: symbolOf(entry.name, taken),
      name: entry.name,
      ...(index % 37 !== 5 && { faName: entry.faName }),
      color: pick(COLORS, seed, 2),
      price: entry.price(seed),
      value: 1.4e9 * Math.exp(-index / 32) * (0.8 + random(seed, 3) * 0.4) + 20_000,
      year: 2017 + Math.floor(random(seed, 4) * 9),
      tags: entry.tags,
    };
  });
};

export const inventedCoins = create();
