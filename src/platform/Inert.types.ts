import type { ReactNode } from 'react';

export type InertProps = { when: boolean; children: ReactNode };
