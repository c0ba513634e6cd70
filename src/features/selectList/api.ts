import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readList } from '@/data/requests/readers';

import { readEntry } from './models';

export const apiGetSelectExchanges = async () => readList((await Get({ url: '/exchanges' }).promise).data, readEntry);

export const apiGetTimeframes = async (exchangeName: string) =>
  readList((await Get({ url: `/ideas/timeframe/${pathSegment(exchangeName)}` }).promise).data, readEntry);
