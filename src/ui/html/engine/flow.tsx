/*
 * Walks a tree of HTML nodes and turns it into a list of React blocks. Texts and inline elements
 * gather as runs, which become one paragraph as soon as a block, a large picture or the end of the
 * content comes. Blocks get the flow function itself, to draw their own content with a place
 * derived from this one. The runs and the two flags beside them belong to the paragraph that is
 * open and are reset together.
 */
import { Fragment, type ReactNode } from 'react';

import { drawBlock } from './blocks';
import { type HtmlChild, type HtmlNode, isBlank } from './document';
import { HtmlImage } from './HtmlImage';
import { isEmoji, readImage } from './image';
import { getIsolateStart, type Ink, inkFor, isInline, ISOLATE_END, standsApart, writeScript } from './inline';
import type { HtmlLook } from './look';
import { drawParagraph, type Run } from './Paragraph';
import type { DrawFlow, Place } from './place';
import { textStyleFor } from './styles';

/**
 * Line breaks and direction marks carry this, not the link or style around them.
 */
const plain: Ink = { style: {} };

/** Leaves out a line break at the end, which would draw one more, empty line, and a space, which would shift the last one. */
const trimEnd = (runs: Run[], pre?: boolean) => {
  const last = runs.at(-1)!;
  const text = last.text.replace(pre ? /\n$/ : /[ \n]$/, '');
  // A lone `<br>` would be trimmed to nothing, so a single run that ends up empty is returned as
  // it was.
  return text || runs.length > 1 ? [...runs.slice(0, -1), { ...last, text }] : runs;
};

/** Turns content into a list of blocks: paragraphs made of the texts between other elements, and those elements. */
export const createFlow = (look: HtmlLook): DrawFlow => {
  const drawFlow: DrawFlow = (children, place) => {
    const blocks: ReactNode[] = [];
    let runs: Run[] = [];
    let hasContent = false;
    let atLineStart = true;

    const closeParagraph = () => {
      // White space between two blocks leaves runs without content, and these are dropped here.
      if (hasContent) blocks.push(drawParagraph(trimEnd(runs, place.pre), place, look, blocks.length));
      runs = [];
      hasContent = false;
      atLineStart = true;
    };

    const addText = (text: string, ink: Ink) => {
      let shown = text;
      if (place.pre) {
        // a line break right after the opening tag does not count
        if (runs.length === 0) shown = text.replace(/^\n/, '');
      } else {
        shown = text.replace(/[\t\r\n\f ]+/g, ' ');
        // Collapses spaces across runs too: "a " followed by " b" gives "a b".
        if (atLineStart) shown = shown.replace(/^ /, '');
      }
      if (!shown) return;
      // Outside `pre`, a single space does not make a paragraph; inside it, any text does.
      hasContent ||= place.pre === true || shown !== ' ';
      atLineStart = shown.endsWith(' ');
      runs.push({ text: writeScript(shown, ink.script), ink });
    };

    const addImage = (node: HtmlNode, ink: Ink) => {
      const { uri, alt, width, aspectRatio } = readImage(node, look.baseUrl);
      if (!uri) return addText(alt, ink);
      if (isEmoji(node)) {
        runs.push({ text: alt || ' ', ink, emoji: look.loadImages ? uri : undefined });
        hasContent = true;
        atLineStart = false;
        return undefined;
      }
      closeParagraph();
      // In a place 300 wide, a picture of 600 gets 300, one of 120 keeps 120, and one without a
      // width gets 300.
      const largest = Math.min(place.width, width ?? place.width);
      blocks.push(
        <HtmlImage
          // rows are reused: another picture starts anew
          key={`${blocks.length} ${uri}`}
          uri={uri}
          alt={alt}
          width={largest}
          aspectRatio={aspectRatio}
          link={ink.link}
          look={look}
        />,
      );
      return undefined;
    };

    const addBlock = (node: HtmlNode, ink: Ink, isLast: boolean) => {
      closeParagraph();
      // The paragraph has to be closed before this: its text then counts as a block, and the new
      // one is no longer at the top.
      const { style, link } = inkFor(node, ink, look);
      const { dir, textAlign } = node.attrs;
      const inner: Place = {
        ...place,
        style: { ...place.style, ...textStyleFor({ dir, textAlign }, style, look) },
        link,
        atTop: place.atTop && blocks.length === 0,
        atBottom: place.atBottom && isLast,
      };
      const block = drawBlock({ node, place: inner, look, drawFlow });
      // A block that draws nothing is not counted, so the next one can still be at the top.
      if (block !== null) blocks.push(<Fragment key={blocks.length}>{block}</Fragment>);
    };

    const visitAll = (nodes: HtmlChild[], ink: Ink, endsFlow: boolean) => {
      // Blank texts after the last element do not keep it from being the last; -1 matches no
      // index.
      const last = endsFlow ? nodes.findLastIndex((node) => !isBlank(node)) : -1;
      nodes.forEach((node, index) => visit(node, ink, index === last));
    };

    const visit = (node: HtmlChild, ink: Ink, isLast: boolean) => {
      if (typeof node === 'string') return addText(node, ink);
      if (node.tag === 'img') return addImage(node, { ...ink, style: textStyleFor(node.attrs, ink.style, look) });
      if (node.tag === 'br') {
        // The break counts as content, so `<br>` alone draws an empty line, and spaces after it
        // are dropped.
        runs.push({ text: '\n', ink: plain });
        hasContent = true;
        atLineStart = true;
        return undefined;
      }
      if (!isInline(node)) return addBlock(node, ink, isLast);

      const isolate = place.pre ? undefined : getIsolateStart(node);
      const isApart = standsApart(node);
      // Goes through `addText`, so that a space already there is not doubled.
      if (isApart) addText(' ', ink);
      if (isolate) runs.push({ text: isolate, ink: plain });
      // An inline element that ends the flow hands this on, so that a block inside it can still be
      // the last.
      visitAll(node.children, inkFor(node, ink, look), isLast);
      if (isolate) runs.push({ text: ISOLATE_END, ink: plain });
      if (isApart) addText(' ', ink);
      return undefined;
    };

    visitAll(children, { ...plain, link: place.link }, place.atBottom === true);
    closeParagraph();
    return blocks;
  };
  return drawFlow;
};
