/*
 * Serves drawn logos, badges, avatars and scenes, and gives back uploaded pictures. Drawings are
 * made on request as SVG, but asset logos are turned into PNG once and then kept. Uploads and
 * finished logos are held in memory, the uploads under the path that storePicture returns.
 */
import { Hono } from 'hono';

import { findAsset } from './data/assets.ts';
import { assetLogo, avatar, badge, scene } from './data/drawings.ts';
import { type Env, notFound, param } from './http.ts';
import { toPng } from './png.ts';
import { sample } from './samples.ts';

type Picture = { type: string; bytes: ArrayBuffer };

const uploads = sample(() => new Map<string, Picture>());

/** Keeps an uploaded picture and returns its path under the image host. */
export const storePicture = async (file: File): Promise<string> => {
  // The key includes the "uploads/" prefix, so the uploads route has to put it back before looking
  // a name up.
  const path = `uploads/${uploads.value.size + 1}-${Date.now()}`;
  uploads.value.set(path, { type: file.type || 'image/jpeg', bytes: await file.arrayBuffer() });
  return path;
};

/**
 * Lets browsers keep a drawing for 86400 seconds, which is one day.
 */
const send = (picture: string | Uint8Array<ArrayBuffer>, type = 'image/svg+xml'): Response =>
  new Response(picture, { headers: { 'Content-Type': type, 'Cache-Control': 'max-age=86400' } });

const LOGO_WIDTH = 96;
const logos = new Map<number, Uint8Array<ArrayBuffer>>();

const assetPicture = async (idOrSlug: string): Promise<Response> => {
  const asset = findAsset(idOrSlug);
  if (!asset || asset.noLogo) throw notFound();
  // Logos are kept by asset id, so requests by id and by slug share one entry. The size in the
  // path has no effect on the result.
  const logo = logos.get(asset.id) ?? (await toPng(assetLogo(asset), LOGO_WIDTH));
  logos.set(asset.id, logo);
  return send(logo, 'image/png');
};

/** The image host: logos of assets and companies, avatars, scenes and uploads. */
export const pictures = new Hono<Env>()
  .get('/id/assets/:id/:size', (c) => assetPicture(param(c, 'id')))
  .get('/assets/:slug/:size', (c) => assetPicture(param(c, 'slug')))
  .get('/badges/:text/:color', (c) => send(badge(param(c, 'text'), `#${param(c, 'color')}`)))
  .get('/users/:name', (c) => send(avatar(param(c, 'name'))))
  .get('/scenes/:size/:name', (c) => {
    // "720x400" gives 720 and 400. A default steps in when a part is absent, so "720" gives 720 by
    // 450.
    const [width = 800, height = 450] = param(c, 'size').split('x').map(Number);
    return send(scene(param(c, 'name'), width, height, c.req.query('text')));
  })
  .get('/uploads/:name', (c) => {
    const picture = uploads.value.get(`uploads/${param(c, 'name')}`);
    if (!picture) throw notFound();
    return new Response(picture.bytes, { headers: { 'Content-Type': picture.type } });
  });
