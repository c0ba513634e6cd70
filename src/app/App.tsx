import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { Suspense, useEffect, useState } from 'react';
import { Dimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { config } from '@/core/config';
import { LanguageProvider } from '@/core/language/language';
import { StatusProvider } from '@/core/screen/statusBar';
import { TextProvider } from '@/core/screen/textSize';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { configureRequestQueue } from '@/data/requests/queue';
import { ensureLegacyPortfolioWidgetAuth } from '@/data/session/tokens';
import { CoinProvider } from '@/features/coins/currentCoin';
import { SwipeProvider } from '@/features/coins/swipeContext';
import { ExchangeProvider } from '@/features/exchange/currentExchange';
import { bootSplash } from '@/platform/bootSplash';
import { errorReporter } from '@/platform/errorReporter';
import { PageBoundary } from '@/ui/states/PageBoundary';
import { ToastProvider } from '@/ui/toast/toast';

import { AppNavigator } from './AppNavigator';
import { DevelopEntry } from './develop/DevelopEntry';

errorReporter.init(config.errorReportDsn);
bootSplash.keep();
configureRequestQueue({
  maxConcurrentRequests: 5,
  delayBetweenRequests: 100,
  rateLimitEnabled: true,
  requestsPerSecond: 5,
  priorityEnabled: true,
  enableLogging: false,
});

const getInitialMetrics = () => {
  const { width, height } = Dimensions.get('window');
  return (
    initialWindowMetrics ?? { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }
  );
};

export const App = () => {
  const [metrics] = useState(getInitialMetrics);
  useEffect(() => {
    errorReporter.load();
    void ensureLegacyPortfolioWidgetAuth();
  }, []);

  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <KeyboardProvider preload={false} statusBarTranslucent>
          <QueryClientProvider client={queryClient}>
            <LanguageProvider>
              <ThemeProvider>
                <ToastProvider>
                  <BottomSheetModalProvider>
                    <StatusProvider>
                      <TextProvider>
                        <SwipeProvider>
                          <CoinProvider>
                            <ExchangeProvider>
                              <PageBoundary name="App">
                                {DevelopEntry ? (
                                  <Suspense>
                                    <DevelopEntry />
                                  </Suspense>
                                ) : (
                                  <AppNavigator />
                                )}
                              </PageBoundary>
                            </ExchangeProvider>
                          </CoinProvider>
                        </SwipeProvider>
                      </TextProvider>
                    </StatusProvider>
                  </BottomSheetModalProvider>
                </ToastProvider>
              </ThemeProvider>
            </LanguageProvider>
          </QueryClientProvider>
        </KeyboardProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
};
