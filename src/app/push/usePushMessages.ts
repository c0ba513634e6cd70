import { useEffect } from 'react';

import { captureAppLifecycleError } from '@/data/lifecycleReports';
import { push } from '@/platform/push';

import { displayForegroundMessage, routeOpenedNotification } from './messages';

const openStartMessage = async () => {
  try {
    await routeOpenedNotification(await push.getInitialMessage());
  } catch (error) {
    captureAppLifecycleError('notification.initial_open', error);
  }
};

/** For the tab host: an opened notification's page opens above the tabs, so it waits until they are there. */
export const usePushMessages = () =>
  useEffect(() => {
    const stopMessages = push.onMessage((message) => void displayForegroundMessage(message));
    const stopOpened = push.onOpened((message) => void routeOpenedNotification(message));
    void openStartMessage();
    return () => {
      stopMessages();
      stopOpened();
    };
  }, []);
