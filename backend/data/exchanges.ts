/*
 * Turns a table of exchanges into records when the module loads. The table gives identity and
 * order, while volume, pairs, markets and votes are drawn from a seed made of the id. The row's
 * position sets the rank and also lowers the volume, so moving a row changes both. Records are
 * found by id or slug, and the fee is derived from the id on demand.
 */
import { pick, random } from './noise.ts';

export type Exchange = {
  id: number;
  slug: string;
  name: string;
  faName?: string;
  country: string;
  rank: number;
  color: string;
  servesIran: boolean;
  volume: number;
  pairCount: number;
  markets: string[];
  /** Stars from 1 to 5 with their number of votes; missing: nobody has rated it. */
  stars?: number[];
};

// id | slug | English name | Persian name | country | colour
const TABLE = `
79|avand|Avand|آوند|IR|#0e7490
20|nilgoon|Nilgoon|نیلگون|IR|#1d4ed8
5|sekkestan|Sekkestan|سکه‌ستان|IR|#b45309
186|parvin-exchange|Parvin Exchange|صرافی پروین|IR|#7e22ce
19|ramzineh-bazar|Ramzineh Bazar|رمزینه‌بازار|IR|#0f766e
13|kestrel-markets|Kestrel Markets|کسترل|KY|#be123c
1|northgate|Northgate|نورث‌گیت|MT|#ca8a04
83|tirazh|Tirazh|تیراژ|IR|#334155
28|bluequay|Bluequay|بلوکی|SC|#2563eb
3|harborline|Harborline|هاربرلاین|US|#0369a1
17|velmora|Velmora|ولمورا|SG|#16a34a
51|damavand-coin|Damavand Coin|دماوندکوین|IR|#4338ca
183|baran-trade|Baran Trade|باران‌ترید|IR|#0891b2
82|quillex|Quillex|کوئیلکس|HK|#c2410c
80|sarvestan|Sarvestan|سروستان|IR|#15803d
121|tidemark|Tidemark|تایدمارک|AE|#0d9488
150|the-old-lighthouse-digital-asset-exchange|The Old Lighthouse Digital Asset Exchange|صرافی دارایی‌های دیجیتال فانوس دریایی قدیمی|GB|#475569
201|arghavan|Arghavan|ارغوان|IR|#a21caf
202|zarrin-rah|Zarrin Rah|زرین‌راه|IR|#a16207
203|mirrorlake|Mirrorlake|میرورلیک|CH|#64748b
204|copperfield-x|Copperfield X|کاپرفیلد|CA|#9a3412
205|hamrah-ramz|Hamrah Ramz|همراه‌رمز|IR|#dc2626
206|saffron-street|Saffron Street|سفرون استریت|TR|#ea580c
207|pinevale|Pinevale|پاین‌ویل|SC|#166534
208|shabnam|Shabnam|شبنم|IR|#0284c7
209|oakbridge|Oakbridge|اوک‌بریج|LT|#78350f
210|khazar-exchange|Khazar Exchange|صرافی خزر|IR|#1e40af
211|seven-rivers|Seven Rivers|سون ریورز|BR|#059669
212|polestar-swap|Polestar Swap||PA|#6d28d9
213|toranj|Toranj|ترنج|IR|#f97316
214|duskwind|Duskwind|داسک‌ویند|VG|#3f3f46
215|mahtab|Mahtab|مهتاب|IR|#5b21b6
216|granite-row|Granite Row|گرانیت رو|JP|#57534e
217|larkspur|Larkspur|لارکسپر|EE|#7c3aed
218|sepehr-ramz|Sepehr Ramz|سپهررمز|IR|#0c4a6e
219|emberly|Emberly|امبرلی|SC|#e11d48
220|golbarg|Golbarg|گلبرگ|IR|#db2777
221|wintermere|Wintermere|وینترمیر|LU|#38628a
222|kavian|Kavian|کاویان|IR|#854d0e
223|foxglove-x|Foxglove X|فاکسگلاو|KR|#9333ea
`;

const MARKETS = ['spot', 'otc', 'margin', 'futures', 'perpetual', 'options'];

export const exchanges: Exchange[] = TABLE.trim()
  .split('\n')
  .map((line, index) => {
    const [id, slug = '', name = '', faName = '', country = '', color = ''] = line.split('|');
    const seed = Number(id) * 17;
    // Before the draw, the volume falls by a factor of e every six rows: 4 billion at the top,
    // about 1.47 billion in the seventh row. The draw then scales it by 0.7 to 1.3.
    const volume = 4e9 * Math.exp(-index / 6) * (0.7 + random(seed) * 0.6);
    // The factor by which votes shrink with each star less. At 0.5, five stars start from 200
    // votes and one star from 12.5, before up to 60 drawn votes are added and the sum is rounded.
    const mood = 0.4 + random(seed, 1) * 0.55;
    // Volumes in IR are divided by 40 without touching the rank, so rank and volume do not run in
    // step. Elsewhere spot is always among the markets and the others depend on a draw. Indexes 7,
    // 18 and 29 get no stars, and an empty Persian name leaves its field out.
    return {
      id: Number(id),
      slug,
      name,
      ...(faName && { faName }),
      country,
      rank: index + 1,
      color,
      servesIran: country === 'IR' || random(seed, 2) > 0.45,
      volume: country === 'IR' ? volume / 40 : volume,
      pairCount: Math.round(40 + random(seed, 3) * 160),
      markets: country === 'IR' ? ['spot', 'otc'] : MARKETS.filter((_, i) => i === 0 || random(seed, 4 + i) > 0.5),
      ...(index % 11 !== 7 && {
        stars: [1, 2, 3, 4, 5].map((star) => Math.round(random(seed, 20 + star) * 60 + 400 * mood ** (6 - star))),
      }),
    };
  });

/**
 * The id is compared as text, so 079 does not find exchange 79.
 */
export const findExchange = (idOrSlug: string): Exchange | undefined =>
  exchanges.find((exchange) => String(exchange.id) === idOrSlug || exchange.slug === idOrSlug);

export const feeOf = (exchange: Exchange): number => pick([0.1, 0.15, 0.2, 0.25, 0.35], exchange.id);
