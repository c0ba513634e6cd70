/*
 * Offers the sort orders from the remote config as a single choice and passes the picked key to
 * the parent, which keeps it.
 */
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useFilterQuery } from '@/data/remoteConfig';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';

type Props = {
  isVisible: boolean;
  /** The chosen order; empty for none. */
  watchlistFilter: string;
  onConfirm: (sort: string) => void;
  onCancel: () => void;
};

/** The orders in which the servers list public watchlists. */
export const FilterWatchlistSheet = ({ isVisible, watchlistFilter, onConfirm, onCancel }: Props) => {
  const { value, language } = useTranlator();
  const { data, isFetching } = useFilterQuery();
  // Without config data the list is empty and the sheet has no options.
  const orders = data?.whatchlist_keys_query?.sort ?? [];
  // An empty `watchlistFilter` falls through `||` to the order marked as default; if none is
  // marked, nothing is selected.
  return (
    <ChoiceSheet
      visible={isVisible}
      title={value.market_list_sort_title}
      options={orders.map((order) => ({ key: order.value, label: getLocalizedLabel(order, language) }))}
      selectedKey={watchlistFilter || orders.find((order) => order.default)?.value}
      isLoading={isFetching}
      closeLabel={value.close}
      onSelect={onConfirm}
      onClose={onCancel}
    />
  );
};
