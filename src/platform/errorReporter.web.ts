import type { ErrorReporter } from './errorReporter.types';

/** The browser's own console is the report. */
export const errorReporter: ErrorReporter = {
  init: () => {},
  load: () => {},
  addBreadcrumb: () => {},
  captureException: (error, tags) => console.error(error, tags),
};
