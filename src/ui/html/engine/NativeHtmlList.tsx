import { useState } from 'react';
import { View } from 'react-native';

import { LongList, type LongListProps } from '../../layout/LongList';
import type { HtmlChild, HtmlDocument } from './document';
import { NativeHtml, type NativeHtmlProps } from './NativeHtml';
import { getTextSide } from './side';
import { splitHtmlBlocks } from './splitHtmlBlocks';
import { useHtmlDocument } from './useHtmlDocument';

export type NativeHtmlListProps = NativeHtmlProps &
  Pick<LongListProps<HtmlDocument>, 'ListHeaderComponent' | 'ListFooterComponent'> & {
    contentPaddingHorizontal?: number;
  };

const holdsImage = (child: HtmlChild): boolean =>
  typeof child === 'object' && (child.tag === 'img' || child.children.some(holdsImage));

const marks = new WeakMap<HtmlDocument, boolean>();

const hasImage = (block: HtmlDocument) => {
  const mark = marks.get(block) ?? block.children.some(holdsImage);
  marks.set(block, mark);
  return mark;
};

const viewability = { viewAreaCoveragePercentThreshold: 1 };
const noBlocks: HtmlDocument[] = [];

/** A long document as a recycling list; pictures load only while they are on the screen. */
export const NativeHtmlList = ({
  ListHeaderComponent,
  ListFooterComponent,
  contentPaddingHorizontal = 0,
  ...props
}: NativeHtmlListProps) => {
  const document = useHtmlDocument(props.html, props.document);
  // by place: the whole document has other blocks than the beginning that was shown before it
  const [loading, setLoading] = useState<ReadonlySet<number>>(new Set());

  const noteVisible = ({ viewableItems }: { viewableItems: { item: HtmlDocument; index: number }[] }) => {
    const next = new Set(viewableItems.filter(({ item }) => hasImage(item)).map(({ index }) => index));
    setLoading((former) =>
      next.size === former.size && [...next].every((index) => former.has(index)) ? former : next,
    );
  };

  // the same for all blocks
  const side = props.side ?? (document && getTextSide(document.children, props.direction));

  return (
    <View style={{ flex: 1 }}>
      <LongList
        data={document ? splitHtmlBlocks(document) : noBlocks}
        extraData={loading}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <View style={{ paddingHorizontal: contentPaddingHorizontal }}>
            {/* a recycled row must not keep the scroll position and picture of the former one */}
            <NativeHtml key={index} {...props} side={side} html="" document={item} loadImages={loading.has(index)} />
          </View>
        )}
        drawDistance={250}
        viewabilityConfig={viewability}
        onViewableItemsChanged={noteVisible}
        ListHeaderComponent={ListHeaderComponent}
        ListFooterComponent={ListFooterComponent}
        ListEmptyComponent={document ? null : <View accessibilityLabel="Loading content" style={{ height: 32 }} />}
      />
    </View>
  );
};
