import { type Ref, useImperativeHandle, useRef } from 'react';

import { useTheme } from '@/core/theme/theme';
import type { PageReader } from '@/data/cache/usePagedQuery';
import { RecyclingList } from '@/platform/RecyclingList';
import type { RecyclingListProps, RecyclingListRef } from '@/platform/RecyclingList.types';

export type LongListRef = RecyclingListRef;
export type LongListProps<Item> = RecyclingListProps<Item> & {
  /** For the query whose pages it shows. */
  reader?: Ref<PageReader>;
};

/** A list that draws only the rows near the screen, and draws them again for the rows that come next. */
export const LongList = <Item,>({ ref, reader, style, ...props }: LongListProps<Item>) => {
  // browsers scroll an opaque list without drawing it anew
  const backgroundColor = useTheme().color.COLOR_SURFACE_100;
  const list = useRef<LongListRef>(null);
  // given once: the list asks its owner while it changes, and would find nothing there
  useImperativeHandle(ref, () => list.current!, []);
  useImperativeHandle(reader, () => list.current!, []);
  return (
    <RecyclingList
      recycleItems
      {...props}
      ref={list}
      // a new `renderItem` alone would leave the rows on screen as the former one has drawn them
      extraData={[props.extraData, props.renderItem]}
      style={[{ flex: 1, backgroundColor }, style]}
    />
  );
};
