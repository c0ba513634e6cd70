import { useState } from 'react';

import type { MarketKind } from '@/data/coins/marketKind';

import {
  type AdvancedFilterError,
  applyAdvancedDraft,
  completeAdvancedDraft,
  createAdvancedDraft,
  type RangeTexts,
  resetAdvancedDraft,
} from './advancedDraft';
import { useMarketListConfig } from './queries';
import { useMarketListState } from './useMarketListState';

/** The filters of a market as the user edits them. The list sees them when they are applied. */
export const useAdvancedFilters = (kind: MarketKind) => {
  const config = useMarketListConfig(kind);
  const [state, changeState] = useMarketListState(kind, config);
  const [edited, setEdited] = useState(() => createAdvancedDraft(config, state));
  const [error, setError] = useState<AdvancedFilterError>();
  const draft = completeAdvancedDraft(config, state, edited);

  return {
    config,
    draft,
    error,
    select: (key: string, value: string) =>
      setEdited((current) => ({ ...current, selects: { ...current.selects, [key]: value } })),
    changeRange: (key: string, texts: RangeTexts) => {
      setEdited((current) => ({ ...current, ranges: { ...current.ranges, [key]: texts } }));
      if (error?.field === key) setError(undefined);
    },
    /** Tells what keeps the filters from being applied. */
    apply: () => {
      const result = applyAdvancedDraft(config, state, draft);
      if ('state' in result) {
        changeState(() => result.state);
        return undefined;
      }
      setError(result.error);
      return result.error;
    },
    clear: () => {
      const result = applyAdvancedDraft(config, state, resetAdvancedDraft(config, draft));
      if ('state' in result) changeState(() => result.state);
    },
  };
};
