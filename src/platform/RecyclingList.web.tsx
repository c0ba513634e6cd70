import { LegendList } from '@legendapp/list/react-native';

import type { RecyclingListProps } from './RecyclingList.types';

/** Without what a browser's element does not know: its keyboard is no part of the page. */
export const RecyclingList = <Item,>({
  keyboardDismissMode: _dismiss,
  keyboardShouldPersistTaps: _persist,
  ...props
}: RecyclingListProps<Item>) => <LegendList {...props} />;
