import { checkJwtIsExist } from '@/core/utils/account';
import type { Numeric } from '@/data/coins/numeric';
import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';

import { readIdea } from './models';

export const apiGetTopicDetail = async (id: Numeric) =>
  readIdea((await Get({ url: `/topics/${pathSegment(id)}`, isPublic: !checkJwtIsExist() }).promise).data);
