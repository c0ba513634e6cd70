import { View } from 'react-native';

import { Indicator } from './Indicator';

type Props = { loadingColor?: string; size?: number | 'small' | 'large' };

/** Fills its parent while the first data of a screen or sheet loads. */
export const Loading = ({ loadingColor, size }: Props) => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Indicator color={loadingColor} size={typeof size === 'number' ? size : 60} />
  </View>
);
