/*
 * Checks which documents the cache keeps, which leave first, and that its counts of entries, nodes
 * and characters stay right.
 */
import {
  cacheHtmlDocument,
  clearHtmlCache,
  getHtmlCacheStats,
  getHtmlDocument,
  peekHtmlDocument,
} from './documentCache';
import { parseHtml } from './parser';

beforeEach(clearHtmlCache);

test('the same text has one document, and the one unused for longest goes first', () => {
  const first = getHtmlDocument('0');
  for (let text = 1; text < 32; text++) getHtmlDocument(String(text));
  expect(peekHtmlDocument('0')).toBe(first);
  expect(cacheHtmlDocument('0', parseHtml('0'))).toBe(first);

  // The peek above made '0' the most recently used, so the 33rd text pushes out '1' instead.
  getHtmlDocument('32');
  expect(peekHtmlDocument('0')).toBe(first);
  expect(peekHtmlDocument('1')).toBeUndefined();
  expect(getHtmlCacheStats().entries).toBe(32);
});

/**
 * 4,500 letters and 4,500 breaks make 9,000 nodes, within the 10,000 that a parse allows.
 */
const html = (name: string) => `${name}<br>`.repeat(4500);

test('large documents push out as many as they need, and cut ones are not kept', () => {
  for (const name of ['a', 'b', 'c', 'd']) getHtmlDocument(html(name));
  expect(getHtmlCacheStats()).toEqual({ entries: 3, nodes: 27_000, characters: 3 * 22_500 });

  getHtmlDocument('<br>'.repeat(10_001));
  expect(getHtmlCacheStats().entries).toBe(3);
});
