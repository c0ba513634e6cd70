import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { usePrefetchCoinChart } from '@/features/charts';
import { Header } from '@/ui/headers/Header';
import { Icons } from '@/ui/icons/Icons';
import { Container } from '@/ui/layout/Container';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';

import { getCoinTitle } from '../displayedCoin';
import { useDisplayedCoin } from '../useDisplayedCoin';
import { DetailScreen } from './DetailScreen';

const Coin = ({ idOrSlug, marketKind }: Routes['CoinDetail']) => {
  const navigation = useNavigation<Navigation>();
  const { value, language } = useTranlator();
  const { coin, isFailed, refetch } = useDisplayedCoin(idOrSlug);
  usePrefetchCoinChart(idOrSlug);
  return (
    <Container>
      <Header navigation={navigation} title={getCoinTitle(coin, language) || (isFailed ? value.details : '')} />
      {isFailed ? (
        <Empty
          emptyImage={<Icons.EmptyCoins width={140} height={140} />}
          title={value.empty_title_coin_detail}
          description={value.empty_description_coin_detail}
          tryAgain={() => void refetch()}
        />
      ) : (
        <DetailScreen navigation={navigation} coinObject={coin} marketKind={marketKind} refreshCoinDetail={refetch} />
      )}
    </Container>
  );
};

/** Everything about one coin, gold asset or currency. */
export const CoinDetail = () => {
  const { params } = useRoute<RouteProp<Routes, 'CoinDetail'>>();
  // a notification may show another coin on the open screen
  return <Coin key={params.idOrSlug} {...params} />;
};
