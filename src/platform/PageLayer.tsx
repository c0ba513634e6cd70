import type { PageLayerProps } from './PageLayer.types';

/** How a page lies on the one that opened it. */
export const pagePresentation = 'card';

/** The phone's own stack hides what is covered. */
export const PageLayer = ({ children }: PageLayerProps) => children;
