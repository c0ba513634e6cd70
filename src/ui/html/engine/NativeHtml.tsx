import { memo } from 'react';
import { Text, View } from 'react-native';

import type { WritingDirection } from '../../text/writingDirection';
import type { HtmlDocument } from './document';
import { createFlow } from './flow';
import { createHtmlLook, type HtmlLookProps } from './look';
import { getTextSide } from './side';
import { useHtmlDocument } from './useHtmlDocument';

export type NativeHtmlProps = HtmlLookProps & {
  /** Where the text stands, whatever its letters. */
  side?: WritingDirection;
  html: string;
  /** Drawn in place of the HTML. */
  document?: HtmlDocument;
  width: number;
  /** Shown at the end of a document that reached a limit. */
  truncatedMessage?: string;
};

/** Draws HTML as the platform's own texts and views. Memoised by hand: drawing an article is much work. */
export const NativeHtml = memo(function NativeHtml({
  html,
  document: ready,
  width,
  side,
  truncatedMessage = 'Some content was omitted because it exceeds the display limit.',
  ...props
}: NativeHtmlProps) {
  const document = useHtmlDocument(html, ready);
  const maxWidth = Math.max(1, width);
  if (!document) return <View accessibilityLabel="Loading content" style={{ height: 24 }} />;
  const look = createHtmlLook({ ...props, direction: side ?? getTextSide(document.children, props.direction) });
  return (
    <View style={{ maxWidth, alignSelf: 'stretch' }}>
      {createFlow(look)(document.children, { width: maxWidth, style: {} })}
      {document.truncated && (
        <Text allowFontScaling={false} style={look.root}>
          {truncatedMessage}
        </Text>
      )}
    </View>
  );
});
