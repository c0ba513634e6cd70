import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { keepOrder } from '@/core/language/keepOrder';
import { useTranlator } from '@/core/language/language';
import { PairsHeader, PairSkeleton } from '@/features/coin';
import { MarketListQuickFilters } from '@/ui/controls/MarketListQuickFilters';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import { Icons } from '@/ui/icons/Icons';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { useDelayedSearch } from '@/ui/inputs/useDelayedSearch';
import { LayoutConstants } from '@/ui/layout/constants';
import { LongList } from '@/ui/layout/LongList';
import { Empty } from '@/ui/states/Empty';
import { usePagedList } from '@/ui/states/usePagedList';

import type { ExchangeDetailModel } from '../../models';
import { type ContractType, getPairContractTypes } from '../contractTypes';
import { useExchangePairsQuery } from '../queries';
import { ExchangePairRow } from './ExchangePairRow';

const TYPING_MS = 1000;

type Props = { exchange: ExchangeDetailModel };

/** Everything that can be traded on an exchange. */
export const ExchangePairs = ({ exchange: { slug, sources } }: Props) => {
  const { value } = useTranlator();
  const { text, search, onChangeText } = useDelayedSearch(TYPING_MS);
  const [picked, setPicked] = useState<ContractType>();
  const types = getPairContractTypes(sources);
  const hasChoice = types.length > 1;
  const contractType = hasChoice ? types.find((type) => type === picked) : types[0];
  const query = useExchangePairsQuery({ exchangeSlug: slug, search, contractType });
  const names = { otc: value.exchange_market_otc, spot: value.exchange_market_spot };

  const describeEmpty = () => {
    if (search) return value.exchange_pairs_empty_search.replace('{query}', () => keepOrder(search));
    if (hasChoice && contractType) return value.exchange_pairs_empty_market.replace('{market}', names[contractType]);
    return value.exchange_pairs_empty;
  };
  const paging = usePagedList({
    query,
    length: query.pairs.length,
    placeholder: <PairSkeleton logoSize={30} last="volume" />,
    placeholderHeight: LayoutConstants.COIN_ITEM_HEIGHT,
    errorText: value.exchange_pairs_error,
    whenEmpty: (
      <View style={styles.empty}>
        <Empty emptyImage={<Icons.EmptyList width={120} height={120} />} description={describeEmpty()} />
        {hasChoice && contractType && (
          <ViewAllButton label={value.exchange_pairs_show_all} onPress={() => setPicked(undefined)} />
        )}
      </View>
    ),
    isActive: useIsFocused(),
  });

  return (
    <>
      <MarketListQuickFilters
        filters={types.map((type) => ({ id: type, name: names[type] }))}
        minChips={1}
        activeId={contractType}
        onSelect={(id) => setPicked(id === picked ? undefined : types.find((type) => type === id))}
      />
      <SearchInput
        value={text}
        onChangeText={onChangeText}
        OnClear={() => {}}
        placeholderText={value.search_in_pair_coin}
      />
      <PairsHeader
        height={LayoutConstants.MARKET_LIST_HEADER_HEIGHT}
        size={11}
        identity={value.currencyCurrencyPair}
        price={value.coinprice}
        volume={value.best_vol}
      />
      <LongList
        // another search or market begins at the top
        key={`${contractType} ${search}`}
        {...paging}
        data={query.pairs}
        keyExtractor={({ id }) => String(id)}
        estimatedItemSize={LayoutConstants.COIN_ITEM_HEIGHT}
        renderItem={({ item }) => <ExchangePairRow pair={item} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </>
  );
};

const styles = StyleSheet.create({
  list: { paddingBottom: 20 },
  empty: { paddingTop: 40, paddingHorizontal: 20 },
});
