import { readList, readNumber, readRecord, readText } from '@/data/requests/readers';

export type TopicImage = {
  uri: string;
  /** Width to height. */
  ratio: number;
};

const SHOWN_WIDTH = 800;
const [TALLEST, WIDEST] = [1.3, 2.2];
const USUAL = 16 / 9;

/** The picture of a post in a size for lists, and the shape in which a card shows it. */
export const pickTopicImage = (address: unknown, thumbnails: unknown): TopicImage | undefined => {
  const original = readText(address);
  if (!original) return undefined;
  const sizes = readList(thumbnails, readRecord).map(({ max_width: maxWidth, url, width, height }) => ({
    maxWidth,
    url: readText(url),
    ratio: (readNumber(width) ?? 0) / (readNumber(height) || Infinity),
  }));
  const full = sizes.find(({ maxWidth, ratio }) => (maxWidth ?? null) === null && ratio > 0);
  const shown = sizes.find(({ maxWidth, url }) => maxWidth === SHOWN_WIDTH && url);
  return {
    uri: shown?.url ?? original,
    ratio: full ? Math.min(Math.max(full.ratio, TALLEST), WIDEST) : USUAL,
  };
};
