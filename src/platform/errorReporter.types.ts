import type { ComponentType } from 'react';

export type Breadcrumb = { category: string; message: string; data?: Record<string, unknown> };

export type ErrorReporter = {
  /** Without an address nothing is sent. */
  init: (address: string) => void;
  /** Around the root component: failures while drawing are reported. */
  wrap: (root: ComponentType) => ComponentType;
  addBreadcrumb: (breadcrumb: Breadcrumb) => void;
  captureException: (error: Error, tags: Record<string, string>) => void;
};
