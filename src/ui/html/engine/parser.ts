import { Parser } from 'htmlparser2';

import {
  CONTAINER_TAGS,
  HTML_LIMITS,
  type HtmlAttributes,
  type HtmlChild,
  type HtmlDocument,
  isBlank,
  KEPT_ATTRIBUTES,
} from './document';
import { parseInlineStyle } from './inlineStyle';
import { joinText, type PartLayout, readPartLayout } from './parts';

const HIDDEN_TAGS: ReadonlySet<string> = new Set([
  // hold what is shown to those who can't play them
  'audio',
  'video',
  // the settings of a word processor
  'xml',
  'script',
  'style',
  'iframe',
  'object',
  'embed',
  'head',
  'button',
  'form',
  'input',
  'textarea',
  'select',
  'svg',
  'math',
  'template',
]);

type Frame = {
  children: HtmlChild[];
  hidden: boolean;
  pre: boolean;
  /** For readers without scripts: of it only pictures count. */
  noscript: boolean;
  layout?: PartLayout;
  /** The last text in it does. Asking a text that grows by thousands of pieces would copy it each time. */
  endsWithSpace: boolean;
};

export type HtmlParseSession = { parser: Parser; result: HtmlDocument; isStopped: () => boolean };

/** A picture that loads late has the same one for readers without scripts beside it. */
const findBefore = (tag: string, siblings: HtmlChild[]) => {
  const last = siblings.findLast((sibling) => !isBlank(sibling));
  return typeof last === 'object' && last.tag === tag ? last : undefined;
};

const alignment = /^(left|right|center|justify)$/i;
/** They stand at a side themselves, their texts do not. */
const alignedThemselves: readonly string[] = ['table', 'img', 'hr'];

const readAlign = (tag: string, align = '') => {
  if (tag === 'center') return tag;
  return alignment.test(align) && !alignedThemselves.includes(tag) ? align.toLowerCase() : undefined;
};

/** A tokenizer to write to, and the document that grows from what is written. */
export const createParseSession = (length: number): HtmlParseSession => {
  const result: HtmlDocument = { children: [], truncated: length > HTML_LIMITS.characters, nodeCount: 0 };
  let top: Frame = {
    children: result.children,
    hidden: false,
    pre: false,
    noscript: false,
    endsWithSpace: false,
  };
  const frames = [top];
  let stopped = false;

  // editors write the same few styles over and over
  const styles = new Map<string, HtmlAttributes>();
  const readStyle = (text: string) => {
    const style = styles.get(text) ?? parseInlineStyle(text);
    styles.set(text, style);
    return style;
  };

  const stop = () => {
    stopped = true;
    result.truncated = true;
    parser.pause();
  };

  const parser = new Parser({
    onopentag(tag, given) {
      if (frames.length >= HTML_LIMITS.depth || result.nodeCount >= HTML_LIMITS.nodes) {
        stop();
        return;
      }

      const style = given.style ? readStyle(given.style) : undefined;
      const hidden =
        top.hidden ||
        HIDDEN_TAGS.has(tag) ||
        given.hidden !== undefined ||
        style?.hidden !== undefined ||
        (tag === 'noscript' && findBefore('img', top.children) !== undefined);
      const children: HtmlChild[] = [];
      if (!hidden) {
        const attrs: Record<string, string> = style ? { ...style } : {};
        const align = attrs.textAlign ? undefined : readAlign(tag, given.align);
        if (align) attrs.textAlign = align;
        if (top.layout) attrs.styleDisplay = top.layout === 'inline' ? 'inline-part' : 'block';
        for (const name in given) if (KEPT_ATTRIBUTES.has(name)) attrs[name] = given[name]!;
        if (attrs['data-src'] || attrs['data-lazy-src']) findBefore('noscript', top.children)?.children.splice(0);
        top.children.push({ tag, attrs, children });
        result.nodeCount++;
      }
      top = {
        children,
        hidden,
        pre: top.pre || tag === 'pre',
        noscript: top.noscript || tag === 'noscript',
        layout: style && readPartLayout(style),
        endsWithSpace: false,
      };
      frames.push(top);
    },

    ontext(piece) {
      if (top.hidden || top.noscript) return;
      const { children, pre } = top;
      let text = pre || !/[\t\r\n\f]| {2}/.test(piece) ? piece : piece.replace(/[\t\r\n\f ]+/g, ' ');
      const last = children.length - 1;
      const former = children[last];
      if (typeof former === 'string') {
        if (!pre && top.endsWithSpace && text.startsWith(' ')) text = text.slice(1);
        if (!text) return;
        children[last] = former + text;
      } else {
        if (!text) return;
        if (result.nodeCount >= HTML_LIMITS.nodes) {
          stop();
          return;
        }
        children.push(text);
        result.nodeCount++;
      }
      top.endsWithSpace = text.endsWith(' ');
    },

    onclosetag() {
      if (frames.length === 1) return;
      if (top.layout) joinText(top.children, top.layout);
      frames.pop();
      top = frames.at(-1)!;
    },
  });

  return { parser, result, isStopped: () => stopped };
};

export const parseHtml = (html: string) => {
  const { parser, result } = createParseSession(html.length);
  parser.end(html.slice(0, HTML_LIMITS.characters));
  return result;
};

/** What is complete already: at every level, the last element may still be growing. */
const copyFinished = (children: HtmlChild[]): HtmlChild[] => {
  const last = children.at(-1);
  const finished = children.slice(0, -1);
  if (typeof last === 'object' && CONTAINER_TAGS.has(last.tag)) {
    const inner = copyFinished(last.children);
    if (inner.length > 0) finished.push({ ...last, children: inner });
  }
  return finished.every(isBlank) ? [] : finished;
};

export type HtmlParseOptions = {
  /** Characters in a step, 128 to 8,192. */
  chunkSize?: number;
  /** Lets other work run between two steps. */
  yieldTask?: () => Promise<void>;
  signal?: AbortSignal;
  /** Called once, with the beginning of the document, as soon as there is some. */
  onBeginning?: (document: HtmlDocument) => void;
};

const waitForTimer = () =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, 0);
  });

const throwIfAborted = (signal?: AbortSignal) => {
  if (signal?.aborted) throw Object.assign(new Error('HTML parsing cancelled'), { name: 'AbortError' });
};

/** Parses step by step, so that a long text never holds up the screen. */
export const parseHtmlAsync = async (
  html: string,
  { chunkSize, yieldTask = waitForTimer, signal, onBeginning }: HtmlParseOptions = {},
) => {
  const step = Math.min(Math.max(chunkSize || 2048, 128), 8192);
  const { parser, result, isStopped } = createParseSession(html.length);
  const end = Math.min(html.length, HTML_LIMITS.characters);
  let begun = false;

  await yieldTask();
  for (let start = 0; start < end && !isStopped(); start += step) {
    throwIfAborted(signal);
    parser.write(html.slice(start, Math.min(start + step, end)));
    if (isStopped() || start + step >= end) break;
    if (onBeginning && !begun) {
      const children = copyFinished(result.children);
      begun = children.length > 0;
      if (begun) onBeginning({ children, truncated: false, nodeCount: result.nodeCount });
    }
    // oxlint-disable-next-line no-await-in-loop
    await yieldTask();
  }
  throwIfAborted(signal);
  parser.end();
  return result;
};
