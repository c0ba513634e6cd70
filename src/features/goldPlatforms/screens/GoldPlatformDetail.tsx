import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { ChatScreen } from '@/features/chat';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { TopTabs } from '@/ui/navigation/TopTabs';
import { Empty } from '@/ui/states/Empty';

import { getGoldPlatformName } from '../cardTexts';
import { GoldPlatformOverview } from '../detail/components/GoldPlatformOverview';
import { useGoldPlatformDetailQuery } from '../queries';

/** Everything about one gold platform. */
export const GoldPlatformDetail = () => {
  const { idOrSlug } = useRoute<RouteProp<Routes, 'GoldPlatformDetail'>>().params;
  const navigation = useNavigation<Navigation>();
  const { language, value } = useTranlator();
  const { data: platform, isPlaceholderData, error, refetch } = useGoldPlatformDetailQuery(idOrSlug);
  const isLoaded = Boolean(platform) && !isPlaceholderData;
  const isFailed = Boolean(error) && !platform;

  const details = {
    name: 'GoldPlatformDetailScreen',
    title: value.details,
    render: () => (
      <GoldPlatformOverview platform={platform} isLoaded={isLoaded} navigation={navigation} refresh={refetch} />
    ),
  };
  // chats are Persian
  const chat = {
    name: 'GoldPlatformChatScreen',
    title: value.gold_platform_chat,
    render: () => (platform && isLoaded ? <ChatScreen entity={platform} type="gold_platform" /> : <Loading />),
  };

  return (
    <Container>
      <Header
        navigation={navigation}
        title={(platform && getGoldPlatformName(platform, language)) || (isFailed || isLoaded ? value.details : '')}
      />
      {isFailed ? (
        <Empty
          showIcon
          failure={error}
          description={value.gold_platform_detail_error}
          tryAgain={() => void refetch()}
        />
      ) : (
        <TopTabs pages={language === 'fa' ? [chat, details] : [details]} initialPage="GoldPlatformDetailScreen" />
      )}
    </Container>
  );
};
