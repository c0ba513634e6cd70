import { type Ref, useImperativeHandle, useRef } from 'react';

import { useTheme } from '@/core/theme/theme';
import type { PageReader } from '@/data/cache/listInSight';
import { RecyclingList } from '@/platform/RecyclingList';
import type { RecyclingListProps, RecyclingListRef } from '@/platform/RecyclingList.types';

export type LongListRef = RecyclingListRef;
export type LongListProps<Item> = RecyclingListProps<Item> & {
  /** For the query whose pages it shows. */
  reader?: Ref<PageReader>;
  /**
   * Where new rows come on top: those in sight stay where they are, below the first one. Tells by which of them; an
   * advertisement stays in its place in the list.
   */
  keepsPlaceBy?: (item: Item) => boolean;
};

/** A list that draws only the rows near the screen, and draws them again for the rows that come next. */
export const LongList = <Item,>({ ref, reader, keepsPlaceBy, style, ...props }: LongListProps<Item>) => {
  // browsers scroll an opaque list without drawing it anew
  const backgroundColor = useTheme().color.COLOR_SURFACE_100;
  const list = useRef<LongListRef>(null);
  // given once: the list asks its owner while it changes, and would find nothing there
  useImperativeHandle(ref, () => list.current!, []);
  useImperativeHandle(reader, () => list.current!, []);
  return (
    <RecyclingList
      recycleItems
      maintainVisibleContentPosition={
        keepsPlaceBy && {
          data: true,
          shouldRestorePosition: (item) => keepsPlaceBy(item) && (list.current?.getState().start ?? 0) > 0,
        }
      }
      {...props}
      ref={list}
      // a new `renderItem` alone would leave the rows on screen as the former one has drawn them
      extraData={[props.extraData, props.renderItem]}
      style={[{ flex: 1, backgroundColor }, style]}
    />
  );
};
