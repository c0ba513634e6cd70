import { useState } from 'react';

import { BlogListSkeleton } from '@/ui/loading/BlogListSkeleton';

import { Feed, type FeedScroll } from '../../components/Feed';
import { useHomeBreaknewsQuery } from '../queries';
import { BreakingItem, useOpenNews } from './BreakingItem';
import { FilterSortHeader } from './FilterSortHeader';
import { SortSheet } from './SortSheet';

type FeedProps = { sort: string; openSorting: () => void; onScroll?: FeedScroll };

const SortedNews = ({ sort, openSorting, onScroll }: FeedProps) => {
  const query = useHomeBreaknewsQuery(sort || undefined);
  return (
    <Feed
      query={query}
      // an order that brings nothing must leave a way back
      heading={(query.isPending || query.rows.length > 0 || sort) && <FilterSortHeader onPress={openSorting} />}
      renderRow={(row) => <BreakingItem item={row} />}
      placeholder={<BlogListSkeleton />}
      openPinned={useOpenNews()}
      onScroll={onScroll}
    />
  );
};

/** All breaking news, in the order that the reader chooses. */
export const BreakingNews = ({ onScroll }: { onScroll?: FeedScroll }) => {
  const [sort, setSort] = useState('');
  const [isSorting, setIsSorting] = useState(false);
  return (
    <>
      <SortedNews key={sort} sort={sort} openSorting={() => setIsSorting(true)} onScroll={onScroll} />
      <SortSheet isVisible={isSorting} onClose={() => setIsSorting(false)} onApply={setSort} />
    </>
  );
};
