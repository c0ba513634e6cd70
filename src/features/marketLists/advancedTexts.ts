import type { TranslationTable } from '@/core/language/en';
import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';

import type { AdvancedFilterDraft, AdvancedFilterError } from './advancedDraft';
import type { MarketListConfig, RangeField } from './models';
import { getField } from './parseConfig';

/** The choices on which a range depends, such as the period of a price change. */
export const getRangeSubtitle = (
  config: MarketListConfig,
  draft: AdvancedFilterDraft,
  { with_params }: RangeField,
  language: Language,
) =>
  listWords(
    with_params
      .flatMap((key) => {
        const field = getField(config, key);
        const options = field?.type === 'select' ? field.options : [];
        return options.filter((option) => option.value === draft.selects[key]);
      })
      .map((option) => getLocalizedLabel(option, language)),
    language,
  );

export const getErrorText = (
  { kind }: AdvancedFilterError,
  field: RangeField,
  language: Language,
  texts: TranslationTable,
) =>
  (kind === 'order' ? texts.market_list_min_over_max : texts.market_list_invalid_value).replace('{label}', () =>
    getLocalizedLabel(field, language),
  );
