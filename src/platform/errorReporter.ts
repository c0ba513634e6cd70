import * as Sentry from '@sentry/react-native';

import type { ErrorReporter } from './errorReporter.types';

export const errorReporter: ErrorReporter = {
  init: (address) => Sentry.init({ dsn: address, enabled: address !== '' }),
  wrap: (root) => Sentry.wrap(root as Parameters<typeof Sentry.wrap>[0]),
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb({ level: 'info', ...breadcrumb }),
  captureException: (error, tags) => void Sentry.captureException(error, { tags }),
};
