import { lazy } from 'react';

import { address } from './address';
import type { DevelopEntry as Entry } from './DevelopEntry.types';

export const DevelopEntry: Entry = address.showsDevelopPages
  ? lazy(async () => ({ default: (await import('@/app/develop/DevelopPages')).DevelopPages }))
  : undefined;
