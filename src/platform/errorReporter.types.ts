export type Breadcrumb = { category: string; message: string; data?: Record<string, unknown> };

export type ErrorReporter = {
  /** Whatever fails from now on is reported. Without an address nothing is sent. */
  init: (address: string) => void;
  /** The reporter's own code is a twentieth of the start: it comes after the first frame or with the first failure. */
  load: () => void;
  addBreadcrumb: (breadcrumb: Breadcrumb) => void;
  captureException: (error: Error, tags: Record<string, string>) => void;
};
