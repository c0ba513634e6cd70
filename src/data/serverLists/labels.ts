import type { Labels } from '@/core/language/labels';
import { readText } from '@/data/requests/readers';

/** The captions that the servers give their filters, sorts and columns. */
export const readLabels = ({ name, fa_name }: Record<string, unknown>): Labels => ({
  name: readText(name) || undefined,
  fa_name: readText(fa_name) || undefined,
});
