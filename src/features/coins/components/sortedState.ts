import type { useTranlator } from '@/core/language/language';
import { selectedState } from '@/platform/selectedState';

type Texts = ReturnType<typeof useTranlator>['value'];

/** What a screen reader says of a column's title beside its name: whether the list is sorted by it, and which way. */
export const sortedState = (value: Texts, direction?: 'asc' | 'desc') => ({
  ...selectedState(direction !== undefined),
  'aria-valuetext': direction && (direction === 'asc' ? value.sorting_ascending : value.sorting_descending),
});
