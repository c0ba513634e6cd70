import type { Language } from './language';

/** The names that the servers give to what they list. Either may be missing. */
export type Labels = { name?: string; fa_name?: string };

/** The name in the language, else in the other one. */
export const getLocalizedLabel = (item: Labels | undefined, language: Language) => {
  const [own, other] = language === 'fa' ? [item?.fa_name, item?.name] : [item?.name, item?.fa_name];
  return own || other || '';
};
