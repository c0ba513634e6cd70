import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readList } from '@/data/requests/readers';

import type { SelectEntry } from './models';

export const apiGetSelectExchanges = async () => readList<SelectEntry>((await Get({ url: '/exchanges' }).promise).data);

export const apiGetTimeframes = async (exchangeName: string) =>
  readList<SelectEntry>((await Get({ url: `/ideas/timeframe/${pathSegment(exchangeName)}` }).promise).data);
