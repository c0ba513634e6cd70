import { memo, useState } from 'react';
import { View } from 'react-native';

import { ImageViewer } from '@/ui/images/ImageViewer';

import type { NativeHtmlListProps } from './engine/NativeHtmlList';
import { NativeHtml } from './NativeHtml';
import { NativeHtmlList } from './NativeHtmlList';
import { SITE_BASE_URL } from './siteBaseUrl';

type Props = {
  html: string;
  /** The outer width; when virtualised, the width of the text itself. */
  width: number;
  /** Relative addresses begin here: the site, unless the content has an address of its own. */
  baseUrl?: string;
  horizontalPadding?: number;
  /** Draws a long text as a list that fills its parent, with `header` above and `footer` below. */
  virtualized?: boolean;
  header?: NativeHtmlListProps['ListHeaderComponent'];
  footer?: NativeHtmlListProps['ListFooterComponent'];
};

/** A body of HTML from the server. Its pictures open full screen, its links outside the app. */
export const WebDisplay = memo(function WebDisplay({
  html,
  width,
  baseUrl = SITE_BASE_URL,
  horizontalPadding = 15,
  virtualized,
  header,
  footer,
}: Props) {
  const [picture, setPicture] = useState<string>();
  const content = { html, baseUrl, onImagePress: setPicture };
  return (
    <View style={virtualized ? { flex: 1 } : { paddingHorizontal: horizontalPadding }}>
      {virtualized ? (
        <NativeHtmlList
          {...content}
          width={width}
          contentPaddingHorizontal={15}
          ListHeaderComponent={header}
          ListFooterComponent={footer}
        />
      ) : (
        <NativeHtml {...content} width={Math.max(1, width - 2 * horizontalPadding)} />
      )}
      <ImageViewer uri={picture} onClose={() => setPicture(undefined)} />
    </View>
  );
});
