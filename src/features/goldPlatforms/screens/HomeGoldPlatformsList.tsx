import { useNavigation } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { ProviderList } from '@/features/exchange';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import type { Navigation } from '@/ui/navigation/routes';

import { HomeGoldPlatformCard } from '../components/HomeGoldPlatformCard';
import { useGoldPlatformList } from '../queries';

/** Every gold platform, by rank. */
export const HomeGoldPlatformsList = () => {
  const navigation = useNavigation<Navigation>();
  const { value } = useTranlator();
  const { query, rows } = useGoldPlatformList();
  return (
    <Container>
      <Header navigation={navigation} title={value.home_gold_platforms_title} />
      <ProviderList
        query={query}
        rows={rows}
        errorText={value.home_gold_platforms_error}
        renderCard={(item) => <HomeGoldPlatformCard item={item} />}
      />
    </Container>
  );
};
