import { View } from 'react-native';

import { loadSkia } from '@/platform/skia';
import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';

import type { CanvasProps } from './CartesianChartCanvas';

const Canvas = loadWhenOpened(async () => {
  await loadSkia();
  return import('./CartesianChartCanvas');
}, 'CartesianChartCanvas');

/** The drawing library is loaded with the first chart; the chart's room is kept meanwhile. */
export const ChartCanvas = (props: CanvasProps) => (
  <View style={{ width: props.width, height: props.height }}>
    <Canvas {...props} />
  </View>
);
