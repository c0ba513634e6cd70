/*
 * Answers the web pages the app opens: a buy page, a chart, plain pages with just a title, and the
 * fonts, script and animation they use. Handlers for a coin turn the slug of the path into an
 * asset, or throw a not-found error, and pass their markup to one shared layout that adds the
 * styles. A chart takes three requests: the outer page, then the loader script, then the frame
 * with the drawn candles. Outer page and loader share the browser function tell, which posts the
 * chart's state to the parent window.
 */
import { readFile } from 'node:fs/promises';

import { Hono } from 'hono';
import { html, raw } from 'hono/html';

import { assetsOf, logoOf } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { exchanges } from './data/exchanges.ts';
import { random } from './data/noise.ts';
import { DAY, HOUR, now, priceAt, tomanAt } from './data/prices.ts';
import { exchangeLogo } from './exchanges.ts';
import { type Ctx, type Env, notFound, param } from './http.ts';

// the app's own colours and letters, as on the site
const DARK = '--back: #181818; --text: #f5f5f5; --soft: #a3a3a3; --line: #343434; --card: #202020; --brand: #2dd4bf';
/**
 * Relative, so it is found from the folder the process was started in. The weight and extension
 * are appended: Regular gives Vazirmatn-Regular.woff2.
 */
const FONT = 'node_modules/vazirmatn/fonts/webfonts/Vazirmatn-';

/**
 * Without a theme the device's colour scheme decides; 'dark' forces the dark colours; another
 * value, such as 'light', leaves the light ones. The dark rule must stay below the light :root,
 * because of two equal selectors the later one wins.
 */
const style = (theme?: string) => `
  @font-face { font-family: Vazirmatn; src: url(/fonts/Regular) }
  @font-face { font-family: Vazirmatn; font-weight: bold; src: url(/fonts/Bold) }
  :root { --back: #fff; --text: #18212f; --soft: #64748b; --line: #e2e8f0; --card: #f8fafc; --brand: #0f766e }
  ${theme ? '' : `@media (prefers-color-scheme: dark) { :root { ${DARK} } }`}
  ${theme === 'dark' ? `:root { ${DARK} }` : ''}
  * { box-sizing: border-box } html, body { height: 100% }
  body { margin: 0; background: var(--back); color: var(--text); font: 15px/1.9 Vazirmatn, Tahoma, sans-serif }
  main { max-width: 560px; margin: auto; padding: 24px 16px } h1 { font-size: 22px } a { color: var(--brand) }
  .row { display: flex; align-items: center; gap: 12px; padding: 12px; margin: 10px 0; border: 1px solid var(--line); border-radius: 14px; background: var(--card) }
  .row img { width: 36px; height: 36px; border-radius: 50% } .row b { flex: 1 } .soft { color: var(--soft) }
  .button { padding: 4px 16px; border-radius: 10px; background: var(--brand); color: var(--back); text-decoration: none }`;

/**
 * The theme comes from ?theme= unless a caller passes one, and it only picks a branch in style, so
 * its text is not printed. The html tag escapes a title or plain string, while content built with
 * html keeps its markup.
 */
const page = (c: Ctx, title: string, content: unknown, theme = c.req.query('theme')) =>
  c.html(
    html`<!doctype html>
      <html lang="fa" dir="rtl">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${title}</title>
          <style>${raw(style(theme))}</style>
        </head>
        <body>
          ${content}
        </body>
      </html>`,
  );

/**
 * Throws instead of returning nothing, so the handlers can use the asset without a check.
 */
const assetOfPath = (c: Ctx): Asset => {
  const [asset] = assetsOf([param(c, 'slug')]);
  if (!asset) throw notFound();
  return asset;
};

/**
 * Writes Persian digits and separators. Beyond eight significant digits it rounds: 123,456,789 is
 * shown as 123,456,790.
 */
const faNumber = (value: number) => new Intl.NumberFormat('fa', { maximumSignificantDigits: 8 }).format(value);

const buyPage = (c: Ctx) => {
  const asset = assetOfPath(c);
  // Without a price this is 0, and then every offer below is 0 as well.
  const price = tomanAt(asset, now()) ?? 0;
  // The cut to six comes before the sort, so these are the first six Iranian exchanges of the list
  // in order of price, not the six cheapest. The surcharge depends on the asset and the exchange:
  // for a random value of 0.5, a price of 1,000,000 becomes 1,004,000.
  const offers = exchanges
    .filter(({ country }) => country === 'IR')
    .slice(0, 6)
    .map((exchange) => ({ exchange, price: Math.round(price * (1 + random(asset.id, exchange.id) * 0.008)) }))
    .toSorted((a, b) => a.price - b.price);
  const name = asset.faName ?? asset.name;
  return page(
    c,
    `خرید ${name}`,
    html`<main>
      <h1>
        <img src="${logoOf(c, asset)}" width="32" height="32" alt="" style="vertical-align: middle" /> خرید و فروش
        ${name}
      </h1>
      <p class="soft">بهترین قیمت‌ها به تومان</p>
      ${offers.map(
        (offer) =>
          html`<div class="row">
            <img src="${exchangeLogo(c, offer.exchange)}" alt="" /><b
              >${offer.exchange.faName ?? offer.exchange.name}</b
            >
            <span>${faNumber(offer.price)}</span><a class="button" href="/landing/bitcoin/">خرید</a>
          </div>`,
      )}
    </main>`,
  );
};

/** The technical chart: a loader script puts the chart's frame into the page, or fails to. */
const chartPage = (c: Ctx) => {
  const asset = assetOfPath(c);
  // A broken asset asks for missing.js, which has no route in this router, so that the script's
  // onerror can report 'chart-error'.
  const loader = `/technical-chart/${asset.broken ? 'missing' : 'loader'}.js?slug=${asset.slug}`;
  // The inline script must stand before the loader's tag, since both onerror and the loader call
  // tell. Opened outside a frame, parent equals window and tell posts nothing.
  return page(
    c,
    asset.name,
    html`<div id="technical-widget" style="height: 100%"></div>
      <script>
        const tell = (status) => parent !== window && parent.postMessage(status, '*');
      </script>
      <script src="${loader}" onerror="tell('chart-error')"></script>`,
  );
};

/**
 * Runs in the browser. The slug is read at once because document.currentScript is null by the time
 * the timer fires. The slug 'no-chart' gets neither a frame nor a message, so the parent hears
 * nothing; others get the frame after 400 ms and 'chart-frame-loaded' when it has loaded.
 */
const CHART_LOADER = `
const slug = new URL(document.currentScript.src).searchParams.get('slug');
if (slug !== 'no-chart') setTimeout(() => {
  const frame = document.createElement('iframe');
  frame.src = '/technical-chart/frame/' + slug;
  frame.style = 'border: 0; width: 100%; height: 100%; display: block';
  frame.onload = () => tell('chart-frame-loaded');
  document.getElementById('technical-widget').append(frame);
}, 400);`;

/**
 * Fits the 800 units of the frame's drawing: the last candle starts at 10 + 55 × 14 = 780 and is
 * 10 wide. More candles need a smaller step or a wider viewBox.
 */
const CANDLES = 56;

const candles = (asset: Asset): string => {
  const end = now();
  // One row per day, the first starting 56 days ago and the last ending now. Nine prices three
  // hours apart span 0 to 24 hours inclusive, so a day closes at the very moment the next one
  // opens.
  const rows = Array.from({ length: CANDLES }, (_, index) => {
    const start = end - (CANDLES - index) * DAY;
    return Array.from({ length: 9 }, (_hour, part) => priceAt(asset, start + part * 3 * HOUR) ?? asset.price);
  });
  const all = rows.flat();
  const low = Math.min(...all);
  const high = Math.max(...all) || 1;
  // SVG counts downwards, so the highest price lies at 20, the lowest at 580 and one halfway at
  // 300. If all prices are equal, the divisor becomes 1 instead of 0 and everything lies at 580.
  const y = (price: number) => 20 + (1 - (price - low) / (high - low || 1)) * 560;
  return rows
    .map((prices, index) => {
      const [open = 0, close = 0] = [prices[0], prices.at(-1)];
      const x = 10 + index * 14;
      // A day that closes where it opened counts as risen.
      const color = close >= open ? '#16a34a' : '#dc2626';
      // At least 2 units high, or a day without change would have no visible body.
      const body = Math.max(Math.abs(y(open) - y(close)), 2);
      return `<line x1="${x + 5}" x2="${x + 5}" y1="${y(Math.max(...prices))}" y2="${y(Math.min(...prices))}" stroke="${color}" stroke-width="1.5"/><rect x="${x}" y="${Math.min(y(open), y(close))}" width="10" height="${body}" rx="1.5" fill="${color}"/>`;
    })
    .join('');
};

const chartFrame = (c: Ctx) => {
  const asset = assetOfPath(c);
  return page(
    c,
    asset.name,
    html`<div style="height: 100%; display: flex; flex-direction: column; padding: 12px" dir="ltr">
      <b>${asset.symbol} / USD <span class="soft">1D</span></b>
      <svg viewBox="0 0 800 600" preserveAspectRatio="none" style="flex: 1; min-height: 0; width: 100%">
        ${raw(candles(asset))}
      </svg>
    </div>`,
  );
};

/**
 * Keys are the exact paths to answer and values the titles. The router tells '/app/' from '/app',
 * hence both entries.
 */
const SITE_PAGES: Record<string, string> = {
  '/terms-of-service/': 'شرایط استفاده',
  '/privacy-policy-en/': 'Privacy policy',
  '/aboutus': 'درباره ما',
  '/app/': 'دریافت برنامه',
  '/app': 'دریافت برنامه',
  '/support': 'پشتیبانی',
  '/telegram': 'Telegram',
  '/instagram': 'Instagram',
  '/x': 'X',
  '/youtube': 'YouTube',
  '/bazaar': 'کافه بازار',
  '/myket': 'مایکت',
  '/googleplay': 'Google Play',
  '/coins/global/': 'بازار جهانی',
  '/category/beginners/': 'تازه‌واردها',
  '/beginners/': 'شروع کنید',
  '/coins/gainers-losers/': 'بیشترین رشد و ضرر',
  '/landing/bitcoin/': 'آشنایی با بیت‌کوین',
  '/quotes/': 'قیمت‌ها',
  '/new-topic': 'گفت‌وگوی تازه',
};

/** A pulsing circle as a vector animation. */
const PULSE = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 60,
  w: 64,
  h: 64,
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 60,
      st: 0,
      ks: {
        o: { a: 0, k: 100 },
        p: { a: 0, k: [32, 32, 0] },
        s: {
          a: 1,
          k: [
            { t: 0, s: [70, 70, 100], o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } },
            { t: 30, s: [100, 100, 100], o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } },
            { t: 60, s: [70, 70, 100] },
          ],
        },
      },
      shapes: [
        { ty: 'el', p: { a: 0, k: [0, 0] }, s: { a: 0, k: [48, 48] } },
        { ty: 'fl', c: { a: 0, k: [0.92, 0.55, 0.1, 1] }, o: { a: 0, k: 100 } },
      ],
    },
  ],
};

const plainPage = (c: Ctx, title: string) =>
  page(
    c,
    title,
    html`<main>
      <h1>${title}</h1>
      <p class="soft">این صفحه از سرور محلی می‌آید و جای صفحه سایت را نگه می‌دارد.</p>
    </main>`,
  );

export const webPages = new Hono<Env>()
  .get('/coins/:slug/chart/', chartPage)
  .get('/technical-chart/loader.js', (c) => c.body(CHART_LOADER, 200, { 'Content-Type': 'text/javascript' }))
  .get('/technical-chart/frame/:slug', chartFrame)
  .get('/buy/:slug', buyPage)
  .get('/icons/pulse.json', (c) => c.json(PULSE))
  .get('/fonts/:weight{Regular|Bold}', async (c) =>
    c.body(new Uint8Array(await readFile(`${FONT}${param(c, 'weight')}.woff2`)), 200, { 'Content-Type': 'font/woff2' }),
  )
  // Two pages that show what the app sends along: one prints it, one leads to another host.
  .get('/t/topic/authorization', (c) =>
    plainPage(c, c.req.header('authorization') ? 'Authorization: yes' : 'Authorization: no'),
  )
  .get('/t/topic/elsewhere', (c) => c.redirect(`http://127.0.0.1:${new URL(c.req.url).port}/t/topic/authorization`))
  .get('/t/topic/:id', (c) => plainPage(c, `گفت‌وگوی ${param(c, 'id')}`))
  .get('/breaking/:slug', (c) => plainPage(c, param(c, 'slug').replaceAll('-', ' ')))
  .get('/u/:name', (c) => plainPage(c, param(c, 'name')));

// Runs while the module loads, so whoever imports webPages gets these routes too.
for (const [path, title] of Object.entries(SITE_PAGES)) webPages.get(path, (c) => plainPage(c, title));
