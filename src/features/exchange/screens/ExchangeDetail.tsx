import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { ChatScreen } from '@/features/chat';
import { NewsList } from '@/features/news';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { TopTabs } from '@/ui/navigation/TopTabs';
import { Empty } from '@/ui/states/Empty';

import { ExchangeOverview } from '../detail/components/ExchangeOverview';
import { useDisplayedExchange } from '../detail/useDisplayedExchange';
import { ExchangePairs } from '../pairs/components/ExchangePairs';

/** Everything about one exchange. */
export const ExchangeDetail = () => {
  const { idOrSlug } = useRoute<RouteProp<Routes, 'ExchangeDetail'>>().params;
  const navigation = useNavigation<Navigation>();
  const { language, value } = useTranlator();
  const { exchange, isFailed, error, refetch } = useDisplayedExchange(idOrSlug);

  /** A page that needs the exchange's record. */
  const whenLoaded = (content: ReactNode) => () => (exchange.id ? content : <Loading />);
  const pairs = {
    name: 'ExchangeCoinScreen',
    title: value.currencyPairs,
    render: whenLoaded(<ExchangePairs exchange={exchange} />),
  };
  const details = {
    name: 'ExchangeDetailScreen',
    title: value.details,
    render: () => <ExchangeOverview exchange={exchange} refresh={refetch} />,
  };
  // news and chats are Persian
  const talk = [
    {
      name: 'ExchangeNewsScreen',
      title: value.news,
      render: whenLoaded(exchange.slug ? <NewsList about={{ exchangeSlug: exchange.slug }} /> : <Empty showIcon />),
    },
    {
      name: 'ExchangeCommentsScreen',
      title: value.gold_platform_chat,
      render: whenLoaded(<ChatScreen entity={exchange} type="exchange" />),
    },
  ];

  return (
    <Container>
      <Header
        navigation={navigation}
        title={getLocalizedLabel(exchange, language) || (isFailed || exchange.id ? value.details : '')}
      />
      {isFailed ? (
        <Empty showIcon failure={error} description={value.exchange_detail_error} tryAgain={() => void refetch()} />
      ) : (
        <TopTabs
          pages={language === 'fa' ? [...talk, pairs, details] : [pairs, details]}
          initialPage="ExchangeDetailScreen"
        />
      )}
    </Container>
  );
};
