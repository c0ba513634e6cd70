import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { lazy, Suspense } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { LanguageProvider } from '@/core/language/language';
import { StatusProvider } from '@/core/screen/statusBar';
import { TextProvider } from '@/core/screen/textSize';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { ToastProvider } from '@/ui/toast/toast';

import { AppNavigator } from './AppNavigator';
import { address } from './develop/address';

const DevelopPages = lazy(async () => ({ default: (await import('./develop/DevelopPages')).DevelopPages }));

export const App = () => (
  <SafeAreaProvider>
    <GestureHandlerRootView style={{ flex: 1 }}>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <LanguageProvider>
            <ThemeProvider>
              <ToastProvider>
                <BottomSheetModalProvider>
                  <StatusProvider>
                    <TextProvider>
                      {address.showsDevelopPages ? (
                        <Suspense>
                          <DevelopPages />
                        </Suspense>
                      ) : (
                        <AppNavigator />
                      )}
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
