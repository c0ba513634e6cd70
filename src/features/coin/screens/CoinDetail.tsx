import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { usePrefetchCoinChart } from '@/features/charts';
import { ChatScreen } from '@/features/chat';
import { CoinTopics, IdeaList } from '@/features/hub';
import { Header } from '@/ui/headers/Header';
import { Icons } from '@/ui/icons/Icons';
import { Container } from '@/ui/layout/Container';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { TopTabs } from '@/ui/navigation/TopTabs';
import { Empty } from '@/ui/states/Empty';

import { getCoinTitle } from '../displayedCoin';
import { coinTexts } from '../texts';
import { useDisplayedCoin } from '../useDisplayedCoin';
import { DetailScreen } from './DetailScreen';

/** Everything about one coin, gold asset or currency. */
export const CoinDetail = () => {
  const { idOrSlug, marketKind } = useRoute<RouteProp<Routes, 'CoinDetail'>>().params;
  const navigation = useNavigation<Navigation>();
  const { value, language } = useTranlator();
  const { coin, isFailed, error, refetch } = useDisplayedCoin(idOrSlug);
  usePrefetchCoinChart(idOrSlug);

  const renderPages = () => {
    const details = (
      <DetailScreen navigation={navigation} coinObject={coin} marketKind={marketKind} refreshCoinDetail={refetch} />
    );
    if (language !== 'fa') return details;
    // the hub and the chats are Persian
    const pages = [
      { name: 'CoinsTopicsScreen', title: coinTexts.topics, render: () => <CoinTopics coin={coin} /> },
      { name: 'CoinsCommentsScreen', title: coinTexts.chat, render: () => <ChatScreen entity={coin} type="market" /> },
      { name: 'CoinsIdeaScreen', title: value.ideas, render: () => <IdeaList coin={coin} /> },
      { name: 'CoinsDetailScreen', title: value.details, render: () => details },
    ];
    return (
      <TopTabs
        pages={coin.id ? pages : pages.map((page) => ({ ...page, title: '' }))}
        initialPage="CoinsDetailScreen"
      />
    );
  };

  return (
    <Container>
      <Header navigation={navigation} title={getCoinTitle(coin, language) || (isFailed ? value.details : '')} />
      {isFailed ? (
        <Empty
          failure={error}
          emptyImage={<Icons.EmptyCoins width={140} height={140} />}
          title={value.empty_title_coin_detail}
          description={value.empty_description_coin_detail}
          tryAgain={() => void refetch()}
        />
      ) : (
        renderPages()
      )}
    </Container>
  );
};
