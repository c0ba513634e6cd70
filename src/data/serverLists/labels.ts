import type { Language } from '@/core/language/language';

/** The captions that the servers give their filters, sorts and columns. Either may be missing. */
export type Labels = { name?: string; fa_name?: string };

const readText = (value: unknown) => (typeof value === 'string' ? value : undefined);

export const readLabels = (record: Record<string, unknown>): Labels => ({
  name: readText(record.name),
  fa_name: readText(record.fa_name),
});

/** The caption in the language, else in the other one. */
export const getLocalizedLabel = (item: Labels | undefined, language: Language) => {
  const [own, other] = language === 'fa' ? [item?.fa_name, item?.name] : [item?.name, item?.fa_name];
  return own || other || '';
};
