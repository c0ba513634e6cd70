import { isCancelledError } from '@tanstack/react-query';

import { errorReporter } from '@/platform/errorReporter';

// What the app did on its own before something failed: start, return from the background, push messages, locks.

export const addAppLifecycleBreadcrumb = (message: string, data?: Record<string, unknown>) =>
  errorReporter.addBreadcrumb({ category: 'app.lifecycle.task', message, data });

/** Reports a failed step under its stage: "splash.navigation". Never fails. */
export const captureAppLifecycleError = (stage: string, error: unknown) => {
  if (isCancelledError(error)) {
    addAppLifecycleBreadcrumb(`${stage}.cancelled`);
    return;
  }
  const reported =
    error instanceof Error ? error : new Error('A non-Error value was thrown during an app lifecycle task');
  errorReporter.captureException(reported, { 'app.lifecycle.stage': stage });
};
