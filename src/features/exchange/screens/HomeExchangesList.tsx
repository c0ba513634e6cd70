import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { MarketListQuickFilters } from '@/ui/controls/MarketListQuickFilters';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import type { Navigation } from '@/ui/navigation/routes';

import { ExchangeList } from '../components/ExchangeList';
import { buildExchangeListRequest, getActiveExchangeFilter, useExchangeListConfig } from '../listConfig';
import { useExchangeQuickFilter } from '../quickFilter';

/** Every exchange, by quick filter. */
export const HomeExchangesList = () => {
  const navigation = useNavigation<Navigation>();
  const { value } = useTranlator();
  const config = useExchangeListConfig();
  const [picked, pick] = useExchangeQuickFilter();
  const filter = getActiveExchangeFilter(config, picked);
  const request = buildExchangeListRequest(config, filter);
  return (
    <Container>
      <Header navigation={navigation} title={value.home_exchanges_title} />
      <View style={styles.filters}>
        <MarketListQuickFilters filters={config.quick_filters} minChips={1} activeId={filter?.id} onSelect={pick} />
      </View>
      {/* another filter begins at the top */}
      <ExchangeList key={JSON.stringify(request)} request={request} />
    </Container>
  );
};

const styles = StyleSheet.create({ filters: { paddingBottom: 4 } });
