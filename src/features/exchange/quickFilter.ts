import { createSettings } from '@/core/settings/createSettings';
import { storage } from '@/core/storage/storage';

const STORAGE_KEY = 'exchange_list_quick_filter_v1';

const choice = createSettings({
  initial: { id: storage.get(STORAGE_KEY) ?? '' },
  save: ({ id }) => storage.set(STORAGE_KEY, id),
});

/** The id of the quick filter that the user picked last, empty before the first pick, and its setter. */
export const useExchangeQuickFilter = () => [choice.useField('id'), (id: string) => choice.update({ id })] as const;
