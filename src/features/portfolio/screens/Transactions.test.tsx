/*
 * Runs the Transactions screen against a local backend, with the real query client, providers and
 * navigator around it. The one test follows a single asset through three states in order: held,
 * deleted on the server, and signed out.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { logOutFunction } from '@/data/session/logout';
import { startBackend, stopBackend } from '@/data/testing/localBackend';
import { signInWithRecords } from '@/data/testing/signIn';
import type { Routes } from '@/ui/navigation/routes';
import { ToastProvider } from '@/ui/toast/toast';

import { apiDeletePortfolioAsset, apiGetDefaultPortfolio } from '../api';
import { Transactions } from './Transactions';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
// Jest hoists this call above the imports, so modules that read the config get the backend's
// settings from the start. The factory loads them itself, as it may not use imported variables.
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const Stack = createNativeStackNavigator<Pick<Routes, 'Transactions'>>();

// The language is fixed because the test finds its texts in English.
beforeAll(async () => {
  await startBackend();
  storage.set('ASYNC_CHOOSED_LANGUAGE', 'en');
});
afterAll(stopBackend);

test('what is no longer held has neither value nor profit, and whoever signs out is asked to sign in', async () => {
  await signInWithRecords();
  // Relies on the signed-in records holding a default portfolio with at least one asset.
  const portfolio = (await apiGetDefaultPortfolio())!;
  const item = portfolio.assets[0]!;
  await render(
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <ThemeProvider>
          <ToastProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Transactions" component={Transactions} initialParams={{ portfolio, item }} />
              </Stack.Navigator>
            </NavigationContainer>
          </ToastProvider>
        </ThemeProvider>
      </LanguageProvider>
    </QueryClientProvider>,
  );
  // Waits until the summary has been drawn, so that its absence later proves a change.
  await screen.findByText('Current Value');
  // The request is sent past the screen, which learns of it only through the refetch that follows.
  await apiDeletePortfolioAsset({ portfolioId: portfolio.id, assetId: item.asset_id });
  await act(() => queryClient.refetchQueries());
  await screen.findByText('Not found');
  expect(screen.queryByText('Current Value')).toBeNull();
  // An asset that is gone is an answer, not a failure, so no retry is offered.
  expect(screen.queryByText('Try again')).toBeNull();
  await act(() => logOutFunction());
  await screen.findByText('Build your portfolio');
});
