import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';

import { NewsList } from '../breaking/components/NewsList';

/** All news about one coin. */
export const News = () => {
  const { coinId, coinInfo } = useRoute<RouteProp<Routes, 'News'>>().params;
  const navigation = useNavigation();
  const { value, language } = useTranlator();
  const name = (language === 'fa' ? coinInfo?.faname : coinInfo?.name) ?? '';
  return (
    <Container>
      <Header navigation={navigation} title={`${value.news} ${name}`} />
      <NewsList about={{ coin: coinId }} />
    </Container>
  );
};
