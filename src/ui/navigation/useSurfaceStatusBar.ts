import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useStatusBar } from '@/core/screen/statusBar';

const surface = { backgroundColor: '', barStyle: '' } as const;

/** For a screen whose surface reaches under the system's clock. */
export const useSurfaceStatusBar = () => {
  const { setStatusBar } = useStatusBar();
  useFocusEffect(useCallback(() => setStatusBar(surface), [setStatusBar]));
};
