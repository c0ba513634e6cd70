import type { HtmlNode } from './document';
import { resolveHtmlUrl } from './resolveHtmlUrl';

const readPixels = (value?: string) => {
  const pixels = Number(value);
  return pixels > 0 && Number.isFinite(pixels) ? pixels : undefined;
};

/** Stands in a line of text, as its letters do. */
export const isEmoji = ({ attrs }: HtmlNode) => {
  const [width, height] = [readPixels(attrs.width), readPixels(attrs.height)];
  const isSmall = width !== undefined && height !== undefined && width <= 32 && height <= 32;
  return isSmall || attrs.class?.toLowerCase().split(/\s+/).includes('emoji') === true;
};

export const readImage = ({ attrs }: HtmlNode, baseUrl: string) => {
  const [width, height] = [readPixels(attrs.width), readPixels(attrs.height)];
  return {
    uri: resolveHtmlUrl(attrs['data-src'] || attrs['data-lazy-src'] || attrs.src, baseUrl),
    alt: attrs.alt ?? '',
    width,
    aspectRatio: width && height && width / height,
  };
};
