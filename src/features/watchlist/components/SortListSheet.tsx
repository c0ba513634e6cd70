/*
 * Offers the price change periods from the remote config and writes the picked one directly into
 * the app settings. The parent only controls visibility and learns of closing, not of the choice.
 */
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useWatchlistSortSetting } from '@/core/settings/appSettings';
import { useFilterQuery } from '@/data/remoteConfig';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';

type Props = { isVisible: boolean; onClose: () => void };

/** The periods over which the servers know changes; the chosen one counts for all watchlists. */
export const SortListSheet = ({ isVisible, onClose }: Props) => {
  const { value, language } = useTranlator();
  const { sortWatchlistTime, setSortWatchlistTime } = useWatchlistSortSetting();
  const { data, isFetching } = useFilterQuery();
  // Missing config data gives no options. An empty setting selects the period marked as default,
  // without storing it.
  const periods = data?.market_keys_query?.price_change ?? [];
  return (
    <ChoiceSheet
      visible={isVisible}
      title={value.coinchange}
      options={periods.map((period) => ({ key: period.value, label: getLocalizedLabel(period, language) }))}
      selectedKey={sortWatchlistTime || periods.find((period) => period.default)?.value}
      isLoading={isFetching}
      closeLabel={value.close}
      onSelect={setSortWatchlistTime}
      onClose={onClose}
    />
  );
};
