import { Hono } from 'hono';

import { findAsset } from './data/assets.ts';
import { random } from './data/noise.ts';
import { type Env, notFound, param } from './http.ts';
import { sample } from './samples.ts';

type Picture = { type: string; bytes: ArrayBuffer };

const uploads = sample(() => new Map<string, Picture>());

/** Keeps an uploaded picture and returns its path under the image host. */
export async function storePicture(file: File): Promise<string> {
  const path = `uploads/${uploads.value.size + 1}-${Date.now()}`;
  uploads.value.set(path, { type: file.type || 'image/jpeg', bytes: await file.arrayBuffer() });
  return path;
}

const seedOf = (text: string) => Array.from(text).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 7);
const hue = (text: string, turn = 0) => Math.floor(random(seedOf(text)) * 360 + turn) % 360;
const escape = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

const label = (text: string, x: number, y: number, size: number, rest = '') =>
  `<text x="${x}" y="${y}" font-family="Vazirmatn, Helvetica, Arial, sans-serif" font-weight="700" font-size="${size}" fill="#fff" text-anchor="middle" ${rest}>${escape(text)}</text>`;

/** A round badge with a few letters in the colour of what it stands for. */
function badge(text: string, color: string): string {
  const letters = text.slice(0, 4);
  const size = { 1: 66, 2: 52, 3: 42 }[letters.length] ?? 34;
  return svg(
    128,
    128,
    `<defs><linearGradient id="g" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".22"/><stop offset="1" stop-color="#000" stop-opacity=".16"/></linearGradient></defs>
<circle cx="64" cy="64" r="64" fill="${color}"/><circle cx="64" cy="64" r="64" fill="url(#g)"/><circle cx="64" cy="64" r="55" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="3"/>
${label(letters, 64, 64 + size * 0.36, size)}`,
  );
}

/** An abstract landscape for banners, news and stories; the same name always gives the same picture. */
function scene(name: string, width: number, height: number): string {
  const first = hue(name);
  const second = hue(name, 40);
  const waves = [0, 1, 2].map((layer) => {
    const points = Array.from({ length: 9 }, (_, i) => {
      const y = height * (0.45 + layer * 0.17 + (random(seedOf(name) + layer, i) - 0.5) * 0.28);
      return `${Math.round((i * width) / 8)},${Math.round(y)}`;
    });
    return `<polygon points="0,${height} ${points.join(' ')} ${width},${height}" fill="hsl(${second} 65% ${44 - layer * 10}%)" opacity=".75"/>`;
  });
  return svg(
    width,
    height,
    `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="hsl(${first} 70% 58%)"/><stop offset="1" stop-color="hsl(${second} 72% 34%)"/></linearGradient></defs>
<rect width="${width}" height="${height}" fill="url(#g)"/><circle cx="${width * 0.76}" cy="${height * 0.28}" r="${height * 0.13}" fill="#fff" opacity=".85"/>${waves.join('')}`,
  );
}

function send(picture: string): Response {
  return new Response(picture, { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' } });
}

function assetPicture(idOrSlug: string): Response {
  const asset = findAsset(idOrSlug);
  if (!asset || asset.noLogo) throw notFound();
  return send(badge(asset.symbol, asset.color));
}

/** The image host: logos of assets and companies, avatars, scenes and uploads. */
export const pictures = new Hono<Env>()
  .get('/id/assets/:id/:size', (c) => assetPicture(param(c, 'id')))
  .get('/assets/:slug/:size', (c) => assetPicture(param(c, 'slug')))
  .get('/badges/:text/:color', (c) => send(badge(param(c, 'text'), `#${param(c, 'color')}`)))
  .get('/users/:name', (c) =>
    send(badge(param(c, 'name').slice(0, 1).toUpperCase(), `hsl(${hue(param(c, 'name'))} 48% 44%)`)),
  )
  .get('/scenes/:size/:name', (c) => {
    const [width = 800, height = 450] = param(c, 'size').split('x').map(Number);
    return send(scene(param(c, 'name'), width, height));
  })
  .get('/uploads/:name', (c) => {
    const picture = uploads.value.get(`uploads/${param(c, 'name')}`);
    if (!picture) throw notFound();
    return new Response(picture.bytes, { headers: { 'Content-Type': picture.type } });
  });
