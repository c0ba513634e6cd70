import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { isWebAddress } from '@/core/utils/links';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import type { Routes } from '@/ui/navigation/routes';
import { OnlinePage } from '@/ui/states/OnlinePage';

import { getPageHeaders } from '../authorization';

const USER_AGENT =
  'QevloraApp-Mozilla/5.0 (Linux; Android 11.0; Nexus 5 Build/MRA58N) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/144.0.0.0 Mobile Safari/537.36';

const Page = ({ url }: { url: string }) => {
  const { color } = useTheme();
  // asked for once: a token renewed later would load the page anew and lose what is being written in it
  const [visit, setVisit] = useState<{ headers?: Record<string, string> }>();
  useEffect(() => {
    void getPageHeaders(url).then((headers) => setVisit({ headers }));
  }, [url]);
  if (!visit) return <Loading />;
  return (
    <OnlinePage
      uri={url}
      headers={visit.headers}
      userAgent={USER_AGENT}
      fixedScale
      softwareDrawing
      signsIn
      backgroundColor={color.COLOR_SURFACE_100}
    />
  );
};

/** One page of the hub, with the user signed in. Back always leaves the screen, whatever was opened inside the page. */
export const TrendsDetail = () => {
  const { url, title } = useRoute<RouteProp<Routes, 'TrendsDetail'>>().params;
  const navigation = useNavigation();
  const { value } = useTranlator();
  return (
    <Container>
      <Header navigation={navigation} title={title || value.details} />
      {isWebAddress(url) && <Page url={url} />}
    </Container>
  );
};
