import type { ErrorReporter } from './errorReporter.types';

/** The browser's own console is the report. */
export const errorReporter: ErrorReporter = {
  init: () => {},
  wrap: (root) => root,
  addBreadcrumb: () => {},
  captureException: (error, tags) => console.error(error, tags),
};
