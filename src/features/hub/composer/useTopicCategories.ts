import { useTranlator } from '@/core/language/language';
import { useFilterQuery } from '@/data/remoteConfig';

import { categoryLooks } from '../rows/categories';

export type TopicCategory = { id: number; title: string };

/** The forum's categories under the names that the servers give them, else under the app's own. */
export const useTopicCategories = (): TopicCategory[] => {
  const { value } = useTranlator();
  const named = useFilterQuery().data?.topics_category_mappings;
  if (named) return Object.entries(named).map(([title, id]) => ({ id, title }));
  return Object.entries(categoryLooks).flatMap(([id, look]) =>
    look ? { id: Number(id), title: value[look.text] } : [],
  );
};
