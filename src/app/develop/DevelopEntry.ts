import type { DevelopEntry as Entry } from './DevelopEntry.types';

export const DevelopEntry: Entry = undefined;
