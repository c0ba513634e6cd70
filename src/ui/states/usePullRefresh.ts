import { useRef, useState } from 'react';

import { retryPictures } from '../images/usePictureFailure';

/** The state of a list's pull-to-refresh control. Pulls during a refresh join it and start no second one. */
export const usePullRefresh = <Result>(refresh: () => Promise<Result>) => {
  const [refreshing, setRefreshing] = useState(false);
  const running = useRef<Promise<Result>>(undefined);

  const onRefresh = () => {
    if (running.current) return running.current;
    setRefreshing(true);
    retryPictures();
    const settle = () => {
      running.current = undefined;
      setRefreshing(false);
    };
    running.current = refresh();
    running.current.then(settle, settle);
    return running.current;
  };
  return { refreshing, onRefresh };
};
