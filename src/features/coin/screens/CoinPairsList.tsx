import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { usePagedList } from '@/ui/states/usePagedList';

import { CoinPairRow } from '../pairs/components/CoinPairRow';
import { CoinPairsHeader } from '../pairs/components/CoinPairsHeader';
import { COIN_PAIR_ROW_HEIGHT } from '../pairs/components/columns';
import { PairSkeleton } from '../pairs/components/PairSkeleton';
import { useCoinPairsQuery } from '../pairs/queries';
import { useCoinPairActions } from '../pairs/useCoinPairActions';

/** Every exchange's market of a coin. */
export const CoinPairsList = () => {
  const navigation = useNavigation<Navigation>();
  const { base, quote, title } = useRoute<RouteProp<Routes, 'CoinPairsList'>>().params;
  const { value } = useTranlator();
  const { height } = useWindowDimensions();
  const query = useCoinPairsQuery({ base, quote });
  const { onPressPair, onPressBuy } = useCoinPairActions(navigation);
  const paging = usePagedList({
    query,
    length: query.pairs.length,
    placeholder: <PairSkeleton logoSize={32} last="buy" />,
    placeholderHeight: COIN_PAIR_ROW_HEIGHT,
    errorText: value.coin_pairs_error,
    emptyText: value.coin_pairs_empty,
  });

  return (
    <Container>
      <Header navigation={navigation} title={title || value.exchanges} />
      <CoinPairsHeader />
      <LongList
        {...paging}
        data={query.pairs}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CoinPairRow pair={item} tomanFirst={Boolean(quote)} onPress={onPressPair} onPressBuy={onPressBuy} />
        )}
        drawDistance={height}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
};

const styles = StyleSheet.create({ list: { paddingBottom: 40 } });
