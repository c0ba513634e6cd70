import { useEffect, useState } from 'react';

import { watchScreenReader } from '@/platform/screenReader';

/** Whether a screen reader is on. */
export const useScreenReader = () => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => watchScreenReader(setIsOn), []);
  return isOn;
};
