import type { ReactNode } from 'react';

/** Another page lies on a covered one. */
export type PageLayerProps = { isCovered: boolean; children: ReactNode };
