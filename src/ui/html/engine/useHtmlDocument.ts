import { useEffect, useState } from 'react';

import type { HtmlDocument } from './document';
import { cacheHtmlDocument, getHtmlDocument, peekHtmlDocument } from './documentCache';
import { parseHtmlAsync } from './parser';

/** A text up to this length is parsed while drawing. */
const SHORT = 8192;

const findDocument = (html: string) =>
  peekHtmlDocument(html) ?? (html.length <= SHORT ? getHtmlDocument(html) : undefined);

/** The document of the HTML, or none while a long one is being parsed; its beginning comes first. */
export const useHtmlDocument = (html: string, ready?: HtmlDocument) => {
  const immediate = ready ?? findDocument(html);
  const [parsed, setParsed] = useState<{ html: string; document: HtmlDocument }>();

  useEffect(() => {
    if (immediate) return undefined;
    const controller = new AbortController();
    const { signal } = controller;
    const show = (document: HtmlDocument) => {
      if (!signal.aborted) setParsed({ html, document });
    };
    parseHtmlAsync(html, { signal, chunkSize: SHORT, onBeginning: show }).then(
      (document) => show(cacheHtmlDocument(html, document)),
      () => show({ children: [], truncated: true, nodeCount: 0 }),
    );
    return () => controller.abort();
  }, [html, immediate]);

  return immediate ?? (parsed?.html === html ? parsed.document : undefined);
};
