import type { ViewProps } from 'react-native';

/** On phones the gesture that answers first takes the finger from the pages around it. */
export const ownDrag: ViewProps = {};
