import * as Sentry from '@sentry/react-native';

import type { ErrorReporter } from './errorReporter.types';

/** Loads the reporter, once. */
let load = () => {};

export const errorReporter: ErrorReporter = {
  init: (address) => {
    const handleError = ErrorUtils.getGlobalHandler();
    load = () => {
      load = () => {};
      ErrorUtils.setGlobalHandler(handleError);
      Sentry.init({ dsn: address, enabled: address !== '' });
    };
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      load();
      ErrorUtils.getGlobalHandler()(error, isFatal);
    });
  },
  load: () => load(),
  addBreadcrumb: (breadcrumb) => {
    load();
    Sentry.addBreadcrumb({ level: 'info', ...breadcrumb });
  },
  captureException: (error, tags) => {
    load();
    Sentry.captureException(error, { tags });
  },
};
