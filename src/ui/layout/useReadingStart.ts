import { useLayoutEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useTranlator } from '@/core/language/language';

/** For a row that scrolls sideways: Persian begins at its right end, which moves when more parts come. */
export const useReadingStart = (count: number) => {
  const scroll = useRef<ScrollViewInstance>(null);
  const isPersian = useTranlator().language === 'fa';
  useLayoutEffect(() => {
    if (isPersian && count > 0) scroll.current?.scrollToEnd({ animated: false });
  }, [isPersian, count]);
  return scroll;
};
