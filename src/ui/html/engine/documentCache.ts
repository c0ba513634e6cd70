/*
 * Keeps parsed documents in memory, so that a cached HTML text need not be parsed again. A lookup
 * moves its entry to the end of the map, and a new document takes its room from the front. The
 * totals must change with every entry that comes or goes.
 */
import { HTML_LIMITS, type HtmlDocument } from './document';
import { parseHtml } from './parser';

/** By the whole HTML text, from the least to the most recently used. */
const documents = new Map<string, HtmlDocument>();
const totals = { characters: 0, nodes: 0 };

export const peekHtmlDocument = (html: string) => {
  const document = documents.get(html);
  if (document) {
    // Setting a key that is present leaves it in its old position; deleting it first moves it to
    // the end.
    documents.delete(html);
    documents.set(html, document);
  }
  return document;
};

const isFullFor = (html: string, document: HtmlDocument) =>
  documents.size >= HTML_LIMITS.cacheEntries ||
  totals.characters + html.length > HTML_LIMITS.cacheCharacters ||
  totals.nodes + document.nodeCount > HTML_LIMITS.cacheNodes;

/** Returns the document to use: the one that was there first, if any. */
export const cacheHtmlDocument = (html: string, document: HtmlDocument) => {
  // Storing a second document for the same text would count its characters twice.
  const cached = peekHtmlDocument(html);
  if (cached) return cached;
  if (document.truncated || html.length > HTML_LIMITS.cacheCharacters) return document;

  for (const [oldHtml, oldDocument] of documents) {
    // Asked again before each removal, so that no more entries leave than must.
    if (!isFullFor(html, document)) break;
    documents.delete(oldHtml);
    totals.characters -= oldHtml.length;
    totals.nodes -= oldDocument.nodeCount;
  }
  documents.set(html, document);
  totals.characters += html.length;
  totals.nodes += document.nodeCount;
  return document;
};

export const getHtmlDocument = (html: string) => peekHtmlDocument(html) ?? cacheHtmlDocument(html, parseHtml(html));

export const clearHtmlCache = () => {
  documents.clear();
  totals.characters = 0;
  totals.nodes = 0;
};

export const getHtmlCacheStats = () => ({ entries: documents.size, ...totals });
