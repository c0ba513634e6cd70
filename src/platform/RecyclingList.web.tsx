import { LegendList } from '@legendapp/list/react-native';

import type { RecyclingListProps } from './RecyclingList.types';

/** What stands above and below the rows fills the width, as on phones. */
const column = { display: 'flex', flexDirection: 'column' } as const;

/** Without what a browser's element does not know: its keyboard is no part of the page. */
export const RecyclingList = <Item,>({
  keyboardDismissMode: _dismiss,
  keyboardShouldPersistTaps: _persist,
  ...props
}: RecyclingListProps<Item>) => (
  <LegendList ListHeaderComponentStyle={column} ListFooterComponentStyle={column} {...props} />
);
