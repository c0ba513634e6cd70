import { onlineManager } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { captureAppLifecycleError } from '@/data/lifecycleReports';
import { useSession } from '@/data/session/owner';
import { useRegisterFcmTokenMutation } from '@/features/notifications';
import { push } from '@/platform/push';

import { ensureNotificationChannels } from './channels';
import { createPushRegistration } from './pushToken';

/** Keeps the server informed of this phone's push token. Gives back the check for a return to the app. */
export const usePushRegistration = () => {
  const session = useSession();
  const { language } = useTranlator();
  const { mutateAsync } = useRegisterFcmTokenMutation();
  const [registration] = useState(() => createPushRegistration(mutateAsync));
  const { acceptPushToken, startNotifications, checkPushTokenRegistration } = registration;

  useEffect(() => {
    let stopTokens: (() => void) | undefined;
    let isMounted = true;
    const followTokens = async () => {
      await push.allowInAppMessages();
      if (isMounted) stopTokens = push.onTokenRefresh(acceptPushToken);
    };
    followTokens().catch(() => {});
    // without a token this time: the next start asks again
    startNotifications().catch((error: unknown) => captureAppLifecycleError('notification.token', error));
    return () => {
      isMounted = false;
      stopTokens?.();
    };
  }, [acceptPushToken, startNotifications]);

  useEffect(() => {
    void ensureNotificationChannels();
  }, [language]);

  useEffect(() => {
    void checkPushTokenRegistration();
    return onlineManager.subscribe(() => void checkPushTokenRegistration());
  }, [checkPushTokenRegistration, session]);

  return checkPushTokenRegistration;
};
