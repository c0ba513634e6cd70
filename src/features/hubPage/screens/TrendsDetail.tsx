import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useTheme } from '@/core/theme/theme';
import { isWebAddress } from '@/core/utils/links';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';
import { OnlinePage } from '@/ui/states/OnlinePage';

import { getPageHeaders } from '../authorization';

const USER_AGENT =
  'QevloraApp-Mozilla/5.0 (Linux; Android 11.0; Nexus 5 Build/MRA58N) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/144.0.0.0 Mobile Safari/537.36';

const Page = ({ url }: { url: string }) => {
  const { color } = useTheme();
  // a token renewed meanwhile would load the page anew and lose what is being written in it
  const [headers] = useState(() => getPageHeaders(url));
  return (
    <OnlinePage
      uri={url}
      headers={headers}
      userAgent={USER_AGENT}
      fixedScale
      softwareDrawing
      backgroundColor={color.COLOR_SURFACE_100}
    />
  );
};

/** One page of the hub, with the user signed in. Back always leaves the screen, whatever was opened inside the page. */
export const TrendsDetail = () => {
  const { url, title } = useRoute<RouteProp<Routes, 'TrendsDetail'>>().params;
  const navigation = useNavigation();
  return (
    <Container>
      <Header navigation={navigation} title={title || 'جزئیات'} />
      {isWebAddress(url) && <Page url={url} />}
    </Container>
  );
};
