import { getLocalizedLabel, type Labels } from '@/core/language/labels';
import type { Language } from '@/core/language/language';

import { getFieldValue } from './listState';
import type { MarketListConfig, MarketListState } from './models';
import { getField } from './parseConfig';

/** Options as the choice sheet takes them. */
export const getChoices = (options: (Labels & { value: string })[], language: Language) =>
  options.map((option) => ({ key: option.value, label: getLocalizedLabel(option, language) }));

/** The caption of what a select field stands at. */
export const getSelectedOptionLabel = (
  config: MarketListConfig,
  state: MarketListState,
  key: string,
  language: Language,
) => {
  const field = getField(config, key);
  if (field?.type !== 'select') return '';
  const current = getFieldValue(config, state, key);
  const option = field.options.find(({ value }) => value === current);
  if (option) return getLocalizedLabel(option, language);
  return typeof current === 'string' ? current : '';
};
