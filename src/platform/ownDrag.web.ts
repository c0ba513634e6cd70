import type { SyntheticEvent } from 'react';
import type { ViewProps } from 'react-native';

const keep = (event: SyntheticEvent) => event.stopPropagation();

/** For a view with a gesture of its own: pages that are swiped would follow the same finger. */
export const ownDrag = { onMouseDown: keep, onTouchStart: keep, onTouchMove: keep } as unknown as ViewProps;
