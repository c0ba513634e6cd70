/*
 * Builds the function to run when the app comes to the foreground. It first refreshes the update
 * status if that is stale or missing, then checks the push registration, and leaves breadcrumbs
 * along the way. Each step catches its own errors, so a failed refresh does not keep the push
 * check from running.
 */
import { useRef } from 'react';

import { addAppLifecycleBreadcrumb, captureAppLifecycleError } from '@/data/lifecycleReports';

import { useUpdateStatusQuery } from './update/updateStatus';

/** What the app does whenever its user comes back to it; one run at a time. */
export const useForegroundTask = (checkPushTokenRegistration: () => Promise<void>) => {
  const { isStale, data, refetch } = useUpdateStatusQuery();
  // A ref, since the function returned by an earlier render must see the same flag, and changing
  // it needs no redraw.
  const isRunning = useRef(false);

  const refreshUpdateStatus = async () => {
    addAppLifecycleBreadcrumb('foreground.update_status.started');
    try {
      // A failed request shows in the result; the catch below is for what is thrown.
      const { isError } = await refetch();
      addAppLifecycleBreadcrumb(`foreground.update_status.${isError ? 'failed' : 'completed'}`);
    } catch (error) {
      captureAppLifecycleError('foreground.update_status_refetch', error);
    }
  };

  const checkPush = async () => {
    addAppLifecycleBreadcrumb('foreground.check_fcm.started');
    try {
      await checkPushTokenRegistration();
      addAppLifecycleBreadcrumb('foreground.check_fcm.completed');
    } catch (error) {
      captureAppLifecycleError('foreground.check_fcm', error);
    }
  };

  return async () => {
    if (isRunning.current) {
      addAppLifecycleBreadcrumb('foreground.skipped_already_running');
      return;
    }
    isRunning.current = true;
    // Both values come from the render that made this function, not from the moment of the call.
    const shouldRefetch = isStale || !data;
    addAppLifecycleBreadcrumb('foreground.started', { should_refetch_update: shouldRefetch });
    if (shouldRefetch) await refreshUpdateStatus();
    await checkPush();
    addAppLifecycleBreadcrumb('foreground.completed');
    // A flag left at true would make every later run skip. The steps swallow their failures, so a
    // failed request still gets here.
    isRunning.current = false;
  };
};
