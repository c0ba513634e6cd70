import { lazy } from 'react';

import type { DevelopEntry as Entry } from './DevelopEntry.types';

const isAskedFor = new URLSearchParams(location.search).has('develop');

export const DevelopEntry: Entry = isAskedFor
  ? lazy(async () => ({ default: (await import('@/app/develop/DevelopPages')).DevelopPages }))
  : undefined;
