import type { ComponentType } from 'react';

/** What stands in the app's place when somebody asks for the developer pages. */
export type DevelopEntry = ComponentType | undefined;
