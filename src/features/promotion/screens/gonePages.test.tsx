/*
 * Opens the two promotion screens in a real navigator with real providers and checks when they
 * offer another try. Only the api module is replaced, so the queries, the cache and the choice of
 * message are the app's own. Each row sets the reply, opens the screen and waits for its text.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import type { Routes } from '@/ui/navigation/routes';

import { apiGetBuyButtonUrl, apiGetCampaignDetail } from '../api';
import { BestPriceBuyCoins } from './BestPriceBuyCoins';
import { Campaign } from './Campaign';

// Replaces the module's functions with mocks, so no request leaves the test.
jest.mock('../api');

const Stack = createNativeStackNavigator<Routes>();
const campaign = jest.mocked(apiGetCampaignDetail);
const seller = jest.mocked(apiGetBuyButtonUrl);

const open = async (name: 'Campain' | 'BestPriceBuyCoins') => {
  // The client is shared by all rows, and the campaign rows use one url; without this the null of
  // the first row would still be in the cache for the next.
  queryClient.clear();
  const params = name === 'Campain' ? { item: { url: '/campaigns/spring' } } : { slug: 'bitcoin' };
  await render(
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <ThemeProvider>
          <NavigationContainer initialState={{ routes: [{ name, params }] }}>
            <Stack.Navigator>
              <Stack.Screen name="Campain" component={Campaign} />
              <Stack.Screen name="BestPriceBuyCoins" component={BestPriceBuyCoins} />
            </Stack.Navigator>
          </NavigationContainer>
        </ThemeProvider>
      </LanguageProvider>
    </QueryClientProvider>,
  );
};

// The replies are functions because the rows share two mocks: set while the table is built, the
// last reply would win for every row. An undefined text stands for the general error, the one case
// with a button.
test.each([
  ['Campain', () => campaign.mockResolvedValue(null), 'این کمپین به پایان رسیده است.'],
  ['Campain', () => campaign.mockRejectedValue({ status: 404, message: '' }), 'این کمپین به پایان رسیده است.'],
  ['Campain', () => campaign.mockRejectedValue({ status: 500, message: '' }), undefined],
  ['BestPriceBuyCoins', () => seller.mockResolvedValue(''), /جایی برای خرید/],
  ['BestPriceBuyCoins', () => seller.mockRejectedValue({ status: 0, message: '' }), undefined],
] as const)('%s offers another try only where that may help (%#)', async (name, answer, whatIsGone) => {
  // Must come before open, since the query asks as soon as the screen is mounted.
  answer();
  await open(name);
  await screen.findByText(whatIsGone ?? /^اختلالی/);
  // The queryAll form returns an empty list where getBy would throw, so zero buttons can be
  // checked too.
  expect(screen.queryAllByRole('button', { name: 'دوباره تلاش کنید' })).toHaveLength(whatIsGone ? 0 : 1);
});
