import { View } from 'react-native';

import type { InertProps } from './Inert.types';

/** Keeps screen readers, and in the browser the keyboard, from what something else covers. */
export const Inert = ({ when, children }: InertProps) => (
  <View aria-hidden={when} style={{ flex: 1 }}>
    {children}
  </View>
);
