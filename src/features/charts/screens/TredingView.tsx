import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { config } from '@/core/config';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { pathSegment } from '@/data/requests/pathSegment';
import { WebPage } from '@/platform/WebPage';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import type { Routes } from '@/ui/navigation/routes';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';

import { chartLoadMonitor } from '../chartLoadMonitor';

const LONGEST_WAIT = 30_000;

type Status = 'loading' | 'error' | 'ready';

const statusOfMessage: Partial<Record<string, Status>> = { 'chart-frame-loaded': 'ready', 'chart-error': 'error' };

/** The chart's page, covered until the chart in it is there. */
const TechnicalChart = ({ slug, tryAgain }: { slug: string; tryAgain: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const [status, setStatus] = useState<Status>('loading');
  const path = `/coins/${pathSegment(slug)}/chart/`;

  useEffect(() => {
    if (status !== 'loading') return undefined;
    const timer = setTimeout(() => setStatus('error'), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [status]);

  return (
    <View style={{ flex: 1 }}>
      <WebPage
        uri={`${config.siteHost}${path}?app=1`}
        script={chartLoadMonitor}
        backgroundColor={color.COLOR_SURFACE_100}
        onMessage={(message) => setStatus((current) => statusOfMessage[message] ?? current)}
        onFailure={() => setStatus('error')}
        onErrorStatus={(address) => {
          if (address.includes(path)) setStatus('error');
        }}
      />
      {status !== 'ready' && (
        <View style={[styles.cover, { backgroundColor: color.COLOR_SURFACE_100 }]}>
          {status === 'loading' ? (
            <LogoLoader size={40} accessibilityLabel={value.loading_text} />
          ) : (
            <>
              <LiveText style={{ color: color.COLOR_TEXT_300, textAlign: 'center' }}>{value.server_error}</LiveText>
              <Pressable accessibilityRole="button" onPress={tryAgain} style={styles.button}>
                <Text weight="500" style={{ color: color.COLOR_PRIMARY }}>
                  {value.try_again}
                </Text>
              </Pressable>
            </>
          )}
        </View>
      )}
    </View>
  );
};

export const TredingView = () => {
  const { slug } = useRoute<RouteProp<Routes, 'TredingView'>>().params;
  const navigation = useNavigation();
  const { value } = useTranlator();
  const [tries, setTries] = useState(0);
  return (
    <Container>
      <Header navigation={navigation} title={value.tredingview} />
      <TechnicalChart key={tries} slug={slug} tryAgain={() => setTries(tries + 1)} />
    </Container>
  );
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  button: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
});
