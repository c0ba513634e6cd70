import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import { loadSkia } from '@/platform/skia';

import type { AllocationCanvasProps } from './AllocationCanvas';

const Canvas = lazy(async () => {
  await loadSkia();
  return { default: (await import('./AllocationCanvas')).AllocationCanvas };
});

/** A ring or a pie. Its room is kept while the drawing library loads. */
export const AllocationChart = (props: AllocationCanvasProps) => (
  <View style={{ width: props.size, height: props.size }}>
    <Suspense fallback={null}>
      <Canvas {...props} />
    </Suspense>
  </View>
);
