import type { HtmlNode } from './document';
import { resolveHtmlUrl } from './resolveHtmlUrl';
import { dimension } from './styles';

/** A share of the page, as in "50%", tells no size. */
const readPixels = (value?: string) => dimension(value, 0) || undefined;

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
    width: readPixels(attrs.styleWidth) ?? width,
    aspectRatio: width && height && width / height,
  };
};
