import { useTheme } from '@/core/theme/theme';
import { RecyclingList } from '@/platform/RecyclingList';
import type { RecyclingListProps, RecyclingListRef } from '@/platform/RecyclingList.types';

export type LongListRef = RecyclingListRef;
export type LongListProps<Item> = RecyclingListProps<Item>;

/** A list that draws only the rows near the screen, and draws them again for the rows that come next. */
export const LongList = <Item,>({ style, ...props }: LongListProps<Item>) => {
  // browsers scroll an opaque list without drawing it anew
  const backgroundColor = useTheme().color.COLOR_SURFACE_100;
  return (
    <RecyclingList
      recycleItems
      {...props}
      // a new `renderItem` alone would leave the rows on screen as the former one has drawn them
      extraData={[props.extraData, props.renderItem]}
      style={[{ flex: 1, backgroundColor }, style]}
    />
  );
};
