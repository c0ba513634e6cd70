import { useNow } from '@/core/dates/useNow';

import { getLocalDay } from './parseDateInput';

/** The day on this phone, also for a page that is left open over midnight. */
export const useToday = () => getLocalDay(useNow());
