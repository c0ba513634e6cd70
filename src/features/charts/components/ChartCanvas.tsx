import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import { loadSkia } from '@/platform/skia';

import type { CanvasProps } from './CartesianChartCanvas';

const Canvas = lazy(async () => {
  await loadSkia();
  return { default: (await import('./CartesianChartCanvas')).CartesianChartCanvas };
});

/** The drawing library is loaded with the first chart; the chart's room is kept meanwhile. */
export const ChartCanvas = (props: CanvasProps) => (
  <View style={{ width: props.width, height: props.height }}>
    <Suspense fallback={null}>
      <Canvas {...props} />
    </Suspense>
  </View>
);
