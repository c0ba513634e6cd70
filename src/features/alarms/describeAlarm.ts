import { getLocalizedLabel, type Labels } from '@/core/language/labels';
import type { Language } from '@/core/language/language';

const words = { fa: 'هشدار قیمت', en: 'Price alert for' };

/** An alarm in a message that is read on another page. */
export const describeAlarm = (coin: Labels | undefined, language: Language) =>
  `${words[language]} ${getLocalizedLabel(coin, language)}`;
