/*
 * Asks for the address where a coin is traded and shows that page inside the app. A loading cover
 * lies over the page until both the request and the page itself are done. Without an address the
 * user sees either that there is no such place or a server error with another try.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import type { Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';
import { OnlinePage } from '@/ui/states/OnlinePage';

import { useBuyButtonQuery } from '../queries';

const nowhere = {
  fa: 'در حال حاضر جایی برای خرید و فروش این ارز معرفی نشده است.',
  en: 'There is no place to buy or sell this coin at the moment.',
};

/** The web page on which a coin is bought or sold. */
export const BestPriceBuyCoins = () => {
  const navigation = useNavigation();
  const { slug } = useRoute<RouteProp<Routes, 'BestPriceBuyCoins'>>().params;
  const { color, theme } = useTheme();
  const { value, language } = useTranlator();
  // An empty string is a real answer, meaning nowhere; undefined means that no answer has come.
  // The two lead to different messages below.
  const { data: address, isFetching, refetch } = useBuyButtonQuery({ slug, theme });
  // Holds the address and not a flag, so that a new address, as after a change of theme, is
  // covered again until it has loaded.
  const [loadedAddress, setLoadedAddress] = useState<string>();
  // The page is mounted under the cover, since it must load for onLoadEnd to lift it. A refetch
  // that returns the same address needs no new load: the cover goes when the fetch ends.
  const isLoading = isFetching || (Boolean(address) && loadedAddress !== address);
  const backgroundColor = color.COLOR_SURFACE_100;

  return (
    <Container>
      <Header navigation={navigation} title={`${value.buy} / ${value.sell}`} />
      <View style={styles.page}>
        {address ? (
          <OnlinePage
            uri={address}
            fixedScale
            softwareDrawing
            backgroundColor={backgroundColor}
            onLoadEnd={() => setLoadedAddress(address)}
          />
        ) : (
          !isLoading &&
          (address === '' ? (
            <Empty showIcon description={nowhere[language]} />
          ) : (
            <Empty showIcon description={value.server_error} tryAgain={() => void refetch()} />
          ))
        )}
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, { backgroundColor }]}>
            <Loading />
          </View>
        )}
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
